import { ErrorScreen } from '@/components';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { allowsDebugMode } from '@/shared/testBuild';
import { useApp } from '@/store';

import { DebugScreen } from './DebugScreen';

/** A tenant message can open any route by name, also in a store build. */
export function DebugRoute() {
  const { t } = useTranslation();
  const { debug } = useApp();
  if (debug.enabled || allowsDebugMode(device.bundleId)) return <DebugScreen />;
  return <ErrorScreen title={t('unexpectedError.title')} subTitle={t('unexpectedError.subTitle')} />;
}
