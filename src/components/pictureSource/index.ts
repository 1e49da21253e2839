export { PictureSourceModal as KsUiPictureSelectorModal } from './PictureSourceModal';
