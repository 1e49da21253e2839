import { useTranslation } from '@/i18n';

import { Modal, type ModalProps } from './Modal';

export const SecondModal = (
  props: Omit<ModalProps, 'closeLabel' | 'closeAccessibilityLabel' | 'position'>,
) => <Modal {...props} closeAccessibilityLabel={useTranslation().t('modal.close.a11yLabel')} />;
