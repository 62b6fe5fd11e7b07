import { ModalLayer } from '@/ui/popups/ModalLayer';

import { Wait, type WaitProps } from './Wait';

const stay = () => undefined;

/** Covers everything: nobody leaves before it is known where the money is. */
export const FullPageWaitingModal = (props: WaitProps) => (
  <ModalLayer animationType="fade" onClose={stay}>
    <Wait {...props} />
  </ModalLayer>
);
