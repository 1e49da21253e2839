export { NewsTeaser as KsUiNewsTeaser } from './NewsTeaser';
export { Teaser as KsUiTeaser } from './Teaser';
export { TeaserSection as KsUiTeaserSection } from './TeaserSection';
