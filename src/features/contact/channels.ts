import { device } from '@/platform/device';
import { ChannelType } from '@/shared/enums';

import type { ContactChannel } from './api';

const hasType = (type: ChannelType) => (channel: ContactChannel) => channel.type === type;

export const isChatChannel = hasType(ChannelType.CHAT);
export const isLocationChannel = hasType(ChannelType.LOCATION);
export const isLinkChannel = hasType(ChannelType.LINK);
/** The contact form. A "mailto:" link is a link channel. */
export const isEmailChannel = hasType(ChannelType.FORM);
export const isTelephoneChannel = hasType(ChannelType.LINK_MOBILE);

export const addressOf = ({ value }: ContactChannel) => value?.address.split('\n').join(', ') ?? '';

/** What to search for in the maps app. Android shows the name in parentheses as the label of the pin. */
export const mapsQuery = (location: ContactChannel, system = device.system) =>
  system === 'ios' ? `${location.name}, ${addressOf(location)}` : `${addressOf(location)}(${location.name})`;
