import type { StaticScreenProps } from '@react-navigation/native';
import type { ViewParams } from '../../../components/ChecklistView';
import { InspectedReport, type InspectedReportParams } from './InspectedReport';
import { OwnReport, type OwnReportParams } from './OwnReport';

export type ReportParams = ViewParams &
  ((OwnReportParams & { isInspectionProject?: false }) | (InspectedReportParams & { isInspectionProject: true }));

/** A job's checklist and inventory: the cleaner's own to work through, or those of a cleaning that is inspected. */
export const ChecklistAndInventory = ({ route: { params } }: StaticScreenProps<ReportParams>) =>
  params.isInspectionProject ? <InspectedReport {...params} /> : <OwnReport {...params} />;
