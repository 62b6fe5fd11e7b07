import { strings } from '@/core/tables/strings';

import { ZeroState } from './ZeroState';

interface Props {
  /** "This post is gone." */
  title: string;
  subtitle?: string;
  /** Leads on: another try can't help. */
  onLeave: () => void;
}

/** Stands where something was that links, lists or notifications still lead to. */
export const Gone = ({ title, subtitle = '', onLeave }: Props) => (
  <ZeroState title={title} subtitle={subtitle} actionLabel={strings.btnOk} onAction={onLeave} />
);
