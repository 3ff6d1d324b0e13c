export { triggerHapticFeedback } from '../platform/haptics';
export { type FontMaterial, fontHumanStyles, fontMaterialStyles, getFontStyle, useFontScale } from '../utils/fonts';
export { getFocusRing } from './base/focus-ring';
export type { RowProps } from './base/row-props';
export { StyledText } from './base/StyledText';
export { getSelectItems } from './base/useItemPicker';
export { ModalBodyColumn, ModalBodyKeyboardAwareScrollView, ModalBodyScrollView } from './bodies/ModalBodyScrollView';
export { PageBodyError, PageBodyErrorNoPermission, PageBodyErrorNotFound, TabBodyError } from './bodies/PageBodyError';
export { PageBodyFlatList } from './bodies/PageBodyFlatList';
export { PageBodyLoader } from './bodies/PageBodyLoader';
export { PageBodyNoData } from './bodies/PageBodyNoData';
export {
  PageBodyKeyboardAwareSafeAreaScrollView,
  PageBodySafeAreaScrollView,
  ScrollViewRefreshable,
} from './bodies/PageBodySafeAreaScrollView';
export {
  PageBodyFooter,
  PageBodyKeyboardAvoidingSafeAreaViewColumn,
  PageBodySafeAreaViewColumn,
  PageContentWrapper,
} from './bodies/PageBodySafeAreaViewColumn';
export { PageBodySearchEmpty, PageBodySearchNoResults } from './bodies/PageBodySearchNoResults';
export { type GridPosition, type GridScroller, ScrollViewGrid } from './bodies/ScrollViewGrid';
export { type Tab, TabsBarTop } from './bodies/TabsBarTop';
export { ActionIconAndroid, ActionIconPrimaryAndroid } from './buttons/ActionIconAndroid';
export { ActionLinkBlue } from './buttons/ActionLinkBlue';
export { ButtonAppStoreSvg, ButtonPlayStoreSvg } from './buttons/ButtonAppStoreSvg';
export { ButtonBigPrimary, ButtonBigSecondary } from './buttons/ButtonBigPrimary';
export { ButtonDeskBooking } from './buttons/ButtonDeskBooking';
export { ButtonExternal } from './buttons/ButtonExternal';
export { ButtonFull, ButtonFullUser } from './buttons/ButtonFull';
export { ButtonFullEmail, ButtonFullPhoneNumber } from './buttons/ButtonFullEmail';
export { ButtonFullListItem } from './buttons/ButtonFullListItem';
export {
  ButtonFullWithIconBalanceHistory,
  ButtonFullWithIconBenefitApplication,
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCompanyProfile,
  ButtonFullWithIconCredits,
  ButtonFullWithIconDeskBooking,
  ButtonFullWithIconEventPass,
  ButtonFullWithIconPlan,
  ButtonFullWithIconPrinting,
  ButtonFullWithIconRoomBooking,
  ButtonFullWithIconServiceApplication,
  ButtonFullWithIconSettings,
} from './buttons/ButtonFullWithIcon';
export { ButtonFullWrapper } from './buttons/ButtonFullWrapper';
export { ButtonImageTextLarge, ButtonImageTextSmall } from './buttons/ButtonImageTextSmall';
export { ButtonPhoto } from './buttons/ButtonPhoto';
export { ButtonsBigWrapper } from './buttons/ButtonsBigWrapper';
export { ButtonsFooterWrapper } from './buttons/ButtonsFooterWrapper';
export {
  ButtonsGridCellSmallWrapper,
  ButtonsGridCellWrapper,
  ButtonsGridWrapper,
  useCellSmallCount,
} from './buttons/ButtonsGridWrapper';
export { ButtonExternalWrapper, ButtonsCenterWrapper, ButtonsRowColumn } from './buttons/ButtonsRowColumn';
export { ButtonTextSmall } from './buttons/ButtonTextSmall';
export { FAB } from './buttons/FAB';
export {
  ButtonContainedAndroid,
  ButtonFilledTonalAndroid,
  ButtonOutlinedAndroid,
  ButtonTextAndroid,
} from './buttons/MaterialButtons';
export { AppStateListenerNative } from './feedback/AppStateListenerNative';
export { alertConfirmation, alertError, alertSuccess } from './feedback/alerts';
export { getLocationPermission } from './feedback/getLocationPermission';
export { openListDialog } from './feedback/openListDialog';
export { openMenuAnchored } from './feedback/openMenuAnchored';
export { openURLEmbedded, openURLInAppOrEmbedded, prependHttp } from './feedback/openURL';
export { share } from './feedback/share';
export { useConfirmation } from './feedback/useConfirmation';
export { useShareLink } from './feedback/useShareLink';
export { animateEaseInEaseOutIOS } from './helpers/animateEaseInEaseOutIOS';
export { isScreenTabletSize } from './helpers/isScreenTabletSize';
export { useAction } from './helpers/useAction';
export { useAutosave } from './helpers/useAutosave';
export { useErrorAlert } from './helpers/useErrorAlert';
export { useForm } from './helpers/useForm';
export { BadgeLabel } from './icons/BadgeLabel';
export * from './icons/brands';
export { IconGlobe, IconHeartOutline, IconPuzzle } from './icons/glyphs';
export { IconAdminWithMarginLeft, IconWarning, IconWarningWithMarginLeft } from './icons/IconWarning';
export { MaterialIcon, type MaterialIconName } from './icons/MaterialIcon';
export { StatusBadge } from './icons/StatusBadge';
export {
  BankAccountSvg,
  BankAccountSvgWithMarginRight,
  CardSvg,
  CardSvgWithMarginRight,
} from './illustrations/CardSvg';
export { Door } from './illustrations/Door';
export {
  IllustrationStatusFailureSvg,
  IllustrationStatusSuccessSvg,
} from './illustrations/IllustrationStatusSuccessSvg';
export { PicturePlaceholder } from './illustrations/PicturePlaceholder';
export { InputAccessoryViewMarkdown } from './inputs/InputAccessoryViewMarkdown';
export { CODE_MAX_LENGTH, InputCode } from './inputs/InputCode';
export { InputPhoneNumber } from './inputs/InputPhoneNumber';
export type { MediaUpload } from './inputs/markdown-editing';
export { TextareaWithKeyboardAccessory } from './inputs/TextareaWithKeyboardAccessory';
export { CardFilledAndroid, CardImageWrapper, CardWrapper } from './layout/CardWrapper';
export { CenterRowWrapper, WrapperPaddingLeftAndroid } from './layout/CenterRowWrapper';
export * from './layout/sizes';
export { ListItemButton3Lines, type ListItemButton3LinesProps } from './list-items/ListItemButton3Lines';
export { ListItemCheckbox } from './list-items/ListItemCheckbox';
export { ListItemCheckboxWithPhoto } from './list-items/ListItemCheckboxWithPhoto';
export { ListItemDatePicker } from './list-items/ListItemDatePicker';
export { ListItemDateTimePicker } from './list-items/ListItemDateTimePicker';
export { ListItemDiscount } from './list-items/ListItemDiscount';
export { ListItemEmpty } from './list-items/ListItemEmpty';
export { ListItemInputNumber } from './list-items/ListItemInputNumber';
export { ListItemInputLink, ListItemInputText } from './list-items/ListItemInputText';
export { ListItemLabelValue } from './list-items/ListItemLabelValue';
export { ListItemLoader } from './list-items/ListItemLoader';
export { ListItemRadio } from './list-items/ListItemRadio';
export { ListItemRate } from './list-items/ListItemRate';
export { ListItemSelect } from './list-items/ListItemSelect';
export { ListItemShare } from './list-items/ListItemShare';
export { ListItemStepper } from './list-items/ListItemStepper';
export { ListItemSwitch } from './list-items/ListItemSwitch';
export { ListItemTimePicker } from './list-items/ListItemTimePicker';
export { ListItemWeekdays } from './list-items/ListItemWeekdays';
export { ListItemTitleRow, ListItemTitleText, ListItemWrapper } from './list-items/ListItemWrapper';
export { TimeRangeWrapper } from './list-items/TimeRangeWrapper';
export { ListFooterLoader } from './lists/ListFooterLoader';
export { ListPaged, type ListRowProps } from './lists/ListPaged';
export { TableCell, TableCellColumn, TableCellHeader, TableCellRow } from './lists/TableCell';
export { ImageByUrl } from './media/ImageByUrl';
export { type ImagePickerConfig, ImageUploadContainer, type ImageUploadResult } from './media/ImageUploadContainer';
export { MediaPreview } from './media/MediaPreview';
export { openImages } from './media/openImages';
export { PhotoPlaceholder } from './media/PhotoPlaceholder';
export { PhotoUpload } from './media/PhotoUpload';
export { getPhotoDiameter } from './media/photo-colors';
export { QRCodePlain, QRCodeView } from './media/QRCodeView';
export { RecordPicture } from './media/RecordPicture';
export { UserPhoto, UserPhotoWithMarginVertical } from './media/UserPhoto';
export { UserPhotoUploadWithPlaceholder } from './media/UserPhotoUploadWithPlaceholder';
export { UserPhotoWrapper, UserPhotoWrapperWithMarginVertical } from './media/UserPhotoWrapper';
export { usePhotoField } from './media/usePhotoField';
export { type PickedImage, usePhotoPicker } from './media/usePhotoPicker';
export { VideoByUrl } from './media/VideoByUrl';
export * from './nav-bars/bar-buttons';
export { NavBarForModals, NavBarForPages } from './nav-bars/NavBarForPages';
export type { BarButton, BarButtonIf } from './nav-bars/ScreenFrame';
export { CalendarDateBar } from './pickers/CalendarDateBar';
export { Multiselect } from './pickers/Multiselect';
export { type Seat, SeatsGrid } from './pickers/SeatsGrid';
export { SlotsPicker } from './pickers/SlotsPicker';
export { SectionButton, SectionDelete } from './sections/SectionButton';
export { SectionFooterError } from './sections/SectionFooterError';
export { SectionGroup } from './sections/SectionGroup';
export { SectionGroupFlatList } from './sections/SectionGroupFlatList';
export {
  SectionGroupInputEmail,
  SectionGroupInputText,
  SectionGroupInputTextarea,
} from './sections/SectionGroupInputText';
export { SectionGroupSelect } from './sections/SectionGroupSelect';
export { SectionGroupSwitch } from './sections/SectionGroupSwitch';
export { SectionHeader } from './sections/SectionHeader';
export { SectionHeaderLabelValue } from './sections/SectionHeaderLabelValue';
export { SectionNoData } from './sections/SectionNoData';
export { SectionPlaceholderWrapper } from './sections/SectionPlaceholderWrapper';
export { SectionSeparator } from './sections/SectionSeparator';
export { SectionTitle, TextUniversalTitle } from './sections/SectionTitle';
export { TextDescription } from './texts/TextDescription';
export { TextMarkdown, TextUniversalMarkdownMedium, TextUniversalRichMedium } from './texts/TextMarkdown';
export { TextNoteSecondary } from './texts/TextNoteSecondary';
export { TextRich, type TextTokenRenderers } from './texts/TextRich';
export { TextRichTranslation } from './texts/TextRichTranslation';
export { TextTranslatedWrapper } from './texts/TextTranslatedWrapper';
export { TextUniversalFootnote } from './texts/TextUniversalFootnote';
export { TextUniversalMedium, TextUniversalMediumHelper } from './texts/TextUniversalMedium';
export { TextUniversalRichGreyLightMediumWithIcon } from './texts/TextUniversalRichGreyLightMediumWithIcon';
export { TextWrapper } from './texts/TextWrapper';
