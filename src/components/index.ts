// All of the kit but its sheets (`sheet/`), whose library the first screen would load with it.

export { TavroText } from './TavroText';

export { Badge } from './lists/Badge';
export { Banner } from './banners/Banner';
export { BannerStopper } from './banners/BannerStopper';
export { BannerTime } from './banners/BannerTime';
export { BannerTimer } from './banners/BannerTimer';
export { RectangleBanner } from './banners/RectangleBanner';
export { SquareBanner } from './banners/SquareBanner';

export { ButtonCircle } from './buttons/ButtonCircle';
export { ButtonIcon } from './buttons/ButtonIcon';
export { ButtonPlain } from './buttons/ButtonPlain';
export { ButtonTxtIc } from './buttons/ButtonTxtIc';
export { ButtonWrapper } from './buttons/ButtonWrapper';
export { CloseCross } from './buttons/CloseCross';
export { CustomButton } from './buttons/CustomButton';
export { IconButton } from './buttons/IconButton';
export { TavroButton } from './buttons/TavroButton';
export { WideButton } from './buttons/WideButton';

export { Choice } from './form/Choice';
export { CodeCells } from './form/CodeCells';
export { Field } from './form/Field';
export { FormPage } from './form/FormPage';
export { PasswordField } from './form/PasswordField';
export { isEmpty, useFields } from './form/useFields';

export { getFontFamily, setTitleFontFamily } from './header/headerFonts';
export { SceneHeader } from './header/SceneHeader';

export { Icon } from './icon/Icon';
export { SvgIcon } from './icon/SvgIcon';
export { SvgMarkup } from './icon/SvgMarkup';

export { BigTextInput } from './inputs/BigTextInput';
export { DropDown } from './inputs/DropDown';
export { Input } from './inputs/Input';
export { SearchBox } from './inputs/SearchBox';
export { TextInput } from './inputs/TextInput';
export { CustomDatePicker } from './datePicker/CustomDatePicker';

export { Card } from './layout/Card';
export { CardBody } from './layout/CardBody';
export { CardSection } from './layout/CardSection';
export { CardTitle } from './layout/CardTitle';
export { Circle } from './layout/Circle';
export { Col } from './layout/Col';
export { ContainerSafeView } from './layout/ContainerSafeView';
export { HorizontalDivider } from './layout/HorizontalDivider';
export { Row } from './layout/Row';

export { displayFeatureByOperator, isEurope } from './lists/editionSwitch';
export { IconWithText } from './lists/IconWithText';
export { LinkRow } from './lists/LinkRow';
export { ListItem } from './lists/ListItem';
export { ListItemContainer } from './lists/ListItemContainer';
export { ListItemTriple } from './lists/ListItemTriple';
export { NotifiDot } from './lists/NotifiDot';
export { Subtitle } from './lists/Subtitle';
export { SubtitleConditional } from './lists/SubtitleConditional';
export { TavroHeader } from './lists/TavroHeader';
export { Text } from './lists/Text';
export { Title } from './lists/Title';

export { Loaded } from './loaders/Loaded';
export { Loader } from './loaders/Loader';
export { SkeletonPlaceholder } from './loaders/SkeletonPlaceholder';
export { SmallLoader } from './loaders/SmallLoader';
export { SmallLoaderV2 } from './loaders/SmallLoaderV2';
export { useLoading } from './loaders/useLoading';

export { Modal } from './Modal';

export { CameraMask } from './outside/CameraMask';
export { IntentChooser } from './outside/IntentChooser';
export { UnAuthoriezedCameraScreen } from './outside/UnAuthoriezedCameraScreen';
export { WebLink } from './outside/WebLink';
export { default as WebViewPage } from './outside/WebViewPage';

export { PopUp } from './popups/PopUp';
export { PopupsOfTable } from './popups/PopupsOfTable';
export { PopUpTitle } from './popups/PopUpTitle';
export { TavroGeneralPopup } from './popups/TavroGeneralPopup';
export { TavroGeneralPopupTitle } from './popups/TavroGeneralPopupTitle';

export { Rating } from './rating/Rating';
export { ratingIcons } from './rating/ratingIcons';

export { labelsWith, useLabels } from './text/labels';
export { useLanguage } from './text/useLanguage';
export { useMoney } from './text/useMoney';
export { useSide } from './text/useSide';
export { useTexts } from './text/useTexts';

export { BaseToast } from './toast/BaseToast';
export { ToastHost } from './toast/ToastHost';

export { useKeyboardHidden } from './useKeyboardHidden';
export { useLeaving } from './useLeaving';
