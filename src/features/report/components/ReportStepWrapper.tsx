import { StepFrame, type StepFrameProps } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

import { useCancel } from '../flow';

type Props = Omit<StepFrameProps, 'headerTitle' | 'cancelQuestion' | 'onCancel'> & { headerTitle?: string };

/** A step of the general report. */
export function ReportStepWrapper({ headerTitle, amountOfSteps = 3, ...step }: Props) {
  const { t } = useTranslation('report');
  return (
    <StepFrame
      {...tID('report')}
      {...step}
      headerTitle={headerTitle ?? t('header.title.value')}
      amountOfSteps={amountOfSteps}
      {...useCancel()}
    />
  );
}

/** A step of the road report. */
export function RdxStepWrapper(props: Props) {
  const { t } = useTranslation('report');
  return <ReportStepWrapper headerTitle={t('roadConditions.title.value')} amountOfSteps={4} {...props} />;
}
