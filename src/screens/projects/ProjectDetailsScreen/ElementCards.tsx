/*
 * Lays out the detail elements of a project in a fixed order. The values come from one
 * `useProjectDetails` result, which is passed down whole, and each element gets its own group of
 * props from it. Many elements return null when they have nothing to show, so they are rendered
 * here without a condition.
 */
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';
import {
  ElementAddress,
  ElementAssociatedCleaning,
  ElementBedrooms,
  ElementBookings,
  ElementChecklist,
  ElementCleanerDescription,
  ElementCleaningImages,
  ElementInventory,
  ElementNotesToCustomer,
  ElementPaymentRequest,
  ElementPrice,
  ElementProblemDescription,
  ElementProjectDetailScreen,
  ElementProjectNotes,
  ElementReportAProblem,
  ElementTotalEarned,
  ElementTotalTimeSpent,
  ElementWifi,
  TotalEarnedModal,
} from './elements';
import type { useProjectDetails } from './useProjectDetails';

/**
 * Derived from the hook, so renaming or removing a group of props there becomes a type error here.
 */
type ElementCardsProps = { details: ReturnType<typeof useProjectDetails> };

/** All details of the open project. Once a job has started, its own elements are in a green box. */
export const ElementCards = ({ details }: ElementCardsProps) => (
  <>
    <View style={details.showBoxGreenBG && styles.started}>
      <JobElements details={details} />
      {details.showBoxGreenBG && <StartedJobElements details={details} />}
    </View>
    <ElementPrice {...details.ElementPriceProps} />
    <ElementBedrooms {...details.ElementBedroomsProps} />
    <ElementProjectDetailScreen {...details.ElementProjectDetailScreenProps} />
    <ElementWifi {...details.ElementWifiProps} />
    <ElementProjectNotes {...details.ElementProjectNotesProps} />
    <ElementCleanerDescription {...details.ElementCleanerDescriptionProps} />
  </>
);

/**
 * Shown before and after the start; only the box around it changes. The associated cleaning is the
 * one element with a condition, because its props can be absent and it cannot render without a
 * cleaning project.
 */
const JobElements = ({ details }: ElementCardsProps) => (
  <>
    {details.ElementAssociatedCleaningProps && <ElementAssociatedCleaning {...details.ElementAssociatedCleaningProps} />}
    <ElementProblemDescription {...details.ElementProblemDescriptionProps} />
    <ElementAddress {...details.ElementAddressProps} />
    <ElementBookings {...details.ElementBookingsProps} />
    <ElementChecklist {...details.ElementChecklistProps} />
    <ElementInventory {...details.ElementInventoryProps} />
    <ElementReportAProblem {...details.ElementReportAProblemProps} />
  </>
);

/**
 * Rendered only together with the green box, as both depend on `showBoxGreenBG`. The modal sits
 * next to the earnings element but has its own group of props.
 */
const StartedJobElements = ({ details }: ElementCardsProps) => (
  <>
    <ElementPaymentRequest {...details.ElementPaymentRequestProps} />
    <ElementNotesToCustomer {...details.ElementNotesToCustomerProps} />
    <ElementCleaningImages {...details.ElementCleaningImagesProps} />
    <ElementTotalTimeSpent {...details.ElementTotalTimeSpentProps} />
    <ElementTotalEarned {...details.ElementTotalEarnedProps} />
    <TotalEarnedModal {...details.ElementTotalEarnedModalProps} />
  </>
);

/**
 * The border and background apply only once the box is shown. Before that the style is a falsy
 * value, which React Native ignores.
 */
const styles = StyleSheet.create({
  started: { borderWidth: 1, borderRadius: 4, borderColor: themeColors.main, backgroundColor: themeColors.lightGreenCard },
});
