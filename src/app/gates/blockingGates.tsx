import config from '@/config';
import { device } from '@/platform/device';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useApp, useMessages } from '@/store';
import { textStyles } from '@/theme';

import { GateLink, GatePage, GateText } from './GatePage';

/** Forced update: the installed version is no longer supported. */
export function Update() {
  const { appUpdate } = useApp();
  return (
    <GatePage title="update.title">
      <GateText id="update.body" values={{ version: device.appVersion }} />
      <GateText id="update.cta" />
      {appUpdate && <GateLink id="update.button" url={appUpdate.url} variant="secondary" />}
    </GatePage>
  );
}

export function Maintenance() {
  const until = useMessages().maintenanceMessage?.to;
  return (
    <GatePage title="maintenance.title">
      <GateText id="maintenance.body" values={{ name: device.appName }} />
      {until && (
        <GateText
          id="maintenance.timing"
          values={{ time: formatDateFull(until, DateFormats.TIME_AND_DAY) }}
        />
      )}
    </GatePage>
  );
}

/** End of life: another app replaces this one. */
export function EndOfLife() {
  const { message, action } = useMessages().endOfLifeMessage ?? {};
  return (
    <GatePage title="endOfLife.title">
      {action?.label ? (
        <GateText
          id="endOfLife.body"
          values={{ currentAppName: config.app.name, newAppName: action.label }}
        />
      ) : (
        <Text style={textStyles.paragraph}>{message}</Text>
      )}
      {action?.url && <GateLink id="endOfLife.button" url={action.url} />}
    </GatePage>
  );
}
