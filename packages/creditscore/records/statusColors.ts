/*
 * Maps the status codes of assessments and of appeals to tag colours. The two maps are separate
 * because each is keyed by its own enum, so a record's `status` belongs to the first and its
 * `appealStatus` to the second.
 */
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Colors } from '../look';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';

/**
 * Shared by both maps for rejected and dismissed records.
 */
const RED = Colors.RejectedColor;
/**
 * The primary colour at an opacity of 0.1, which sets drafts apart from the statuses in full
 * primary colour.
 */
export const LIGHT_BLUE = colorToRGBA(Colors.PrimaryColor, 0.1);

/** Background colours of the status tags. Tags with an unknown status are white. */
export const AssessStatusEnumColor: Record<number, string | undefined> = {
  [AssessStatusEnum.Draft]: LIGHT_BLUE,
  [AssessStatusEnum.AwatiConfirm]: Colors.PrimaryColor,
  [AssessStatusEnum.Effectived]: Colors.SuccessColor,
  [AssessStatusEnum.Rejected]: RED,
  [AssessStatusEnum.AwaitSubmit]: Colors.PrimaryColor,
  [AssessStatusEnum.Approvaling]: Colors.PrimaryColor,
  [AssessStatusEnum.Dismissed]: RED,
  [AssessStatusEnum.Invalid]: Colors.DisabledColor,
};

/**
 * A code that is not listed gives undefined, so callers need a fallback.
 */
export const AppealStatusEnumColor: Record<number, string | undefined> = {
  [AppealStatusEnum.Effectived]: Colors.SuccessColor,
  [AppealStatusEnum.AwaitSubmit]: Colors.PrimaryColor,
  [AppealStatusEnum.AwatiConfirm]: Colors.PrimaryColor,
  [AppealStatusEnum.Rejected]: RED,
  [AppealStatusEnum.Processing]: Colors.PrimaryColor,
  [AppealStatusEnum.Dismissed]: RED,
  [AppealStatusEnum.AppealSuccess]: Colors.SuccessColor,
};
