/**
 * The kit's second look: the same components with other defaults. Only those that differ have a wrapper; the rest are
 * re-exported. Sorted by name.
 */
import { KsUiBadge as Badge, type KsUiBadgeProps } from './badge/KsUiBadge';
import { useExternalHint } from './base/externalHint';
import { Button, type ButtonProps } from './button/Button';
import { Search, type SearchProps } from './search/Search';
import { SectionTitle, type SectionTitleProps } from './title/SectionTitle';
import { ToggleButton } from './toggle/ToggleButton';
import type { ToggleProps } from './toggle/TogglePanel';

export { KeyboardSpacer as KsUiKeyboardSpacer } from '@/platform/keyboard';
export { Accordion as KsUiAccordion } from './accordion/Accordion';
export { AlertFilled as KsUiAlertFilled } from './alert/AlertFilled';
export { AlertSimple as KsUiAlertSimple } from './alert/AlertSimple';
export { SecondAlert as KsUiAlert } from './alert/second';
export { Carousel as KsUiCarousel, carouselStyles } from './carousel/Carousel';
export { SecondCheckbox as KsUiCheckbox } from './checkbox/second';
export {
  ChoiceTileCheckbox as KsUiCheckboxTile,
  ChoiceTileRadio as KsUiRadioTile,
} from './choiceTile/ChoiceTile';
export { SecondCollapsibleList as KsUiCollapsibleHeaderList } from './collapsibleList/second';
export { SecondDatePicker as KsUiDatepicker } from './datePicker/second';
export { Divider as KsUiDivider } from './divider/Divider';
export { EditInputField as KsUiEditInputField } from './editField/second';
export { CollapsibleFileList as KsUiCollapsibleHeaderFileList } from './fileList/CollapsibleFileList';
export { FileList as KsUiFileList, type FileListSection as KsUiFileListSection } from './fileList/FileList';
export { FilterHeader as KsUiFilterHeader } from './filterHeader/FilterHeader';
export {
  FilterList as KsUiFilterList,
  type FilterListItem as KsUiFilterListItem,
} from './filterHeader/FilterList';
export { ModalHeader as KsUiModalHeader } from './filterHeader/ModalHeader';
export { FormField as KsUiFormField } from './formField/FormField';
export { FormMessage as KsUiErrorMessage } from './formField/FormMessage';
export { SecondImage as KsUiImage } from './image/second';
export {
  SecondEmptyStateTile as KsUiInfoTileEmptyState,
  SecondInfoTile as KsUiInfoTile,
  SecondInfoTilePressable as KsUiInfoTilePressable,
} from './infoTile/second';
export { InputAddon as KsUiInputAddon } from './input/InputAddon';
export { InputField as KsUiInputField } from './input/InputField';
export { InputGroup as KsUiInputGroup } from './input/InputGroup';
export { Column as KsColumn } from './layout/Column';
export { Grid as KsGrid } from './layout/Grid';
export { Layout as KsLayout } from './layout/Layout';
export { Region as KsRegion } from './layout/Region';
export { SecondLink as KsUiLink } from './link/second';
export { FlatList as KsUiFlatList } from './list/FlatList';
export { Loader as KsUiLoader } from './loader/Loader';
export { SecondMark as KsUiMark } from './mark/second';
export { SecondMenuList as KsUiMenuList, SecondMenuListItem as KsUiMenuListItem } from './menuList/second';
export { FullScreenModal as KsUiModalFullScreen } from './modal/FullScreenModal';
export { SecondModal as KsUiModal } from './modal/second';
export { SecondPageHeader as KsUiHeader } from './pageHeader/second';
export { SecondPill as KsUiPill } from './pill/second';
export { Radio as KsUiRadio } from './radio/Radio';
export { RadioGroup as KsUiRadioGroup } from './radio/RadioGroup';
export { ContactListItem as KsUiContactListItem } from './richListItem/second';
export { RichText as KsUiTypography } from './richText/RichText';
export {
  SecondKeyboardScrollView as KsUiKeyboardScrollView,
  SecondScrollView as KsUiScrollView,
} from './scrollView/second';
export { SecondSelect as KsUiSelect } from './select/second';
export { Skeleton as KsUiSkeleton } from './skeleton/Skeleton';
export { Spacing as KsUiSpacing } from './spacing/Spacing';
export { StatusBar as KsUiStatusBar } from './statusBar/StatusBar';
export { Switch as KsUiSwitch } from './switch/Switch';
export { SecondTabBar as KsUiBottomNav } from './tabBar/second';
export { Tabs as KsUiTabList } from './tabs/Tabs';
export { TileCarousel as KsUiTileCarousel } from './tileCarousel/TileCarousel';
export { Title as KsUiTitle } from './title/Title';
export { Toggle as KsUiToggle } from './toggle/Toggle';
export { SecondTopBar as KsUiTopBar, SecondTopBarButton as KsUiTopBarButton } from './topBar/second';
export { Upload as KsUiUpload } from './upload/Upload';
export { SecondWizard as KsUiStepWrapper } from './wizard/second';

export const KsUiBadge = (props: KsUiBadgeProps) => <Badge border={false} {...props} />;

export const KsUiButton = (props: ButtonProps) => (
  <Button textFont="regular" {...props} accessibilityHint={useExternalHint(props)} />
);

export const KsUiLabel = (props: SectionTitleProps) => <SectionTitle idPart="label" {...props} />;

export const KsUiSearch = (props: SearchProps) => <Search showIcon={false} {...props} />;

export const KsUiToggleButton = (props: ToggleProps) => <ToggleButton textFont="regular" {...props} />;
