import { DamageReportActionTypes as Damage, GlobalActionTypes } from '../../actionTypes';
import { busy, copy, done, flip, from, payload, reset, setProp, slice } from '../../slice';

const NOT_CHOSEN = -1;
/** The damage type that says nothing without a description. */
const OTHER_DAMAGE = 20;
const SHORTEST_DESCRIPTION = 4;

export const addDamageReport = slice(
  {
    isLoading: false,
    imageLoading: false,
    enums: null as Record<string, any> | null,
    report: null as Record<string, any> | null,
    side: NOT_CHOSEN,
    area: NOT_CHOSEN,
    type: NOT_CHOSEN,
    image: null as Record<string, any> | null,
    showDescription: false,
    description: '',
    descriptionValid: false,
    formValid: false,
    carID: '',
    projectID: '',
    reservation: '',
    cancellationPopup: false,
    addNewDamagePopup: false,
    isTherePendingDamages: false,
    pendingDamages: [] as Record<string, any>[],
  },
  {
    [Damage.RESET_STATE_ADD_DAMAGE]: ({ enums }, _action, initial) => ({
      ...initial,
      enums,
      isTherePendingDamages: true,
    }),
    [Damage.TOGGLE_CANCELLATION_POPUP]: { cancellationPopup: payload },
    [Damage.CANCEL_REPORT]: reset,
    [Damage.DESCRIPTION_CHANGE]: {
      description: payload,
      descriptionValid: (action) => action.payload.trim().length >= SHORTEST_DESCRIPTION,
    },
    [Damage.SELECT_DAMAGE_SIDE]: ({ enums }, action, initial) => setProp({ ...initial, enums }, action.payload),
    [Damage.SELECT_DAMAGE_AREA]: (state, action) => setProp(state, action.payload),
    [Damage.SELECT_DAMAGE_TYPE]: (state, action) => {
      const { type, image, descriptionValid } = state;
      const complete = action.payload.value !== OTHER_DAMAGE && type !== NOT_CHOSEN && Boolean(image);
      return { ...setProp(state, action.payload), showDescription: true, formValid: complete || descriptionValid };
    },
    [Damage.ADD_IMAGE]: { imageLoading: true },
    [Damage.ADD_IMAGE_SUCCESS]: { image: payload, imageLoading: false, formValid: true, showDescription: true },
    [Damage.ADD_IMAGE_FAIL]: { imageLoading: false },
    [Damage.ADD_DAMAGE_REPORT]: { ...busy, formValid: false },
    [GlobalActionTypes.ADD_DAMAGE_REPORT_SUCCESS_FIRST]: done,
    [GlobalActionTypes.ADD_DAMAGE_REPORT_SUCCESS_SECOND]: { ...done, addNewDamagePopup: true },
    [Damage.ADD_DAMAGE_REPORT_FAIL]: { ...done, formValid: true },
  },
);

export const damagesReport = slice(
  {
    isConnectionError: false,
    isPopUpHelmet: false,
    isLoading: false,
    loadingDamages: false,
    enums: null as Record<string, any> | null,
    report: [] as Record<string, any>[],
    pendingReport: [] as Record<string, any>[],
    serverReport: [] as Record<string, any>[],
    selectedReport: null as Record<string, any> | null,
    isConfirmedPressed: false,
    isShowActionsModalOpen: false,
    isShowPinCode: false,
    pinCode: '',
    pinCodeLoading: false,
    pinCodeError: null as boolean | null,
    isJustAfterDamageReport: false,
  },
  {
    [Damage.INIT_DAMAGES_REPORT]: (_state, _action, initial) => ({ ...initial, loadingDamages: true }),
    [Damage.GET_DAMAGES_REPORT_SUCCESS]: {
      loadingDamages: false,
      ...copy('enums', 'report', 'pendingReport', 'serverReport'),
    },
    [Damage.GET_DAMAGES_REPORT_ERROR]: { loadingDamages: false, isConnectionError: true },
    [Damage.OPEN_DAMAGE_REPORT_SCREEN]: copy('selectedReport'),
    [Damage.ON_CONNECTION_ERROR_PRESSED]: { ...busy, isConnectionError: false },
    [Damage.CONFIRM_DAMAGE_REPORT]: busy,
    [Damage.CONFIRM_DAMAGE_REPORT_SUCCESS]: done,
    [Damage.CONFIRM_DAMAGE_REPORT_ERROR]: { ...done, isConfirmedPressed: true, isConnectionError: true },
    [Damage.CONFIRM_DAMAGE_REPORT_CONNECTION_ERROR_DISMISS]: { ...done, isConnectionError: false },
    [Damage.OPEN_HELMET_POP_UP]: { isPopUpHelmet: true },
    [Damage.CLOSE_HELMET_POP_UP]: { isPopUpHelmet: false, isShowPinCode: true },
    [Damage.TOGGLE_ACTIONS_MOPED]: flip('isShowActionsModalOpen'),
    [Damage.OPEN_CLOSE_PIN_CODE_POP_UP]: { isShowActionsModalOpen: false, isShowPinCode: from('isOpen'), pinCode: '' },
    [Damage.ON_PIN_CODE_VALUE_CHANGED_MOPED]: { pinCode: from('value'), pinCodeError: false },
    [Damage.PIN_CODE_VALIDATION_MOPED]: { pinCodeLoading: true },
    [Damage.PIN_CODE_VALIDATION_FAIL_MOPED]: { pinCodeError: true, pinCodeLoading: false, pinCode: '' },
    [Damage.PIN_CODE_VALIDATION_SUCCESS_MOPED]: {
      pinCodeError: false,
      pinCodeLoading: false,
      isShowPinCode: false,
      pinCode: '',
      isShowActionsModalOpen: true,
    },
    [Damage.DRIVING_RIGHT_AFTER_DAMAGE_REPORT]: copy('isJustAfterDamageReport'),
  },
);
