import { useTranslation } from '@/i18n';

import { Wizard, type WizardProps } from './Wizard';

type Props = Omit<WizardProps, 'translations' | 'buttonFont' | 'stepLineStyle' | 'modButtonScrolls'>;

/** A wizard step whose button reads "Volgende". */
export function SecondWizard({ buttonLabel, buttonA11yLabel, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <Wizard
      {...props}
      translations={{
        steps: t('general.step.title.value', props),
        offlineTitle: t('offlineTile.title.value'),
        offlineSubtitle: t('offlineTile.subTitle'),
        offlineA11yLabel: t('offlineTile.title.a11yLabel'),
      }}
      buttonLabel={buttonLabel ?? t('general.step.footer.next.value')}
      buttonA11yLabel={buttonA11yLabel ?? buttonLabel ?? t('general.step.footer.next.a11yLabel')}
      buttonFont="regular"
      stepLineStyle="body-xsmall"
      modButtonScrolls
    />
  );
}
