import { Modal } from 'react-native';

import type { WindowLayerProps } from './types';

export const WindowLayer = (props: WindowLayerProps) => <Modal transparent {...props} />;
