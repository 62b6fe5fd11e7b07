import { Component, type ReactNode } from 'react';

import { strings } from '@/core/tables/strings';

import { TroublePage } from './TroublePage';

/** A fault while a screen is drawn takes that screen only, and a fresh try is one touch away. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <TroublePage
        title={strings.lblOOPS}
        subtitles={[strings.lblSomethingWent]}
        text={strings.lblPleaseRefreshPage}
        busy={false}
        onRefresh={() => this.setState({ failed: false })}
      />
    );
  }
}
