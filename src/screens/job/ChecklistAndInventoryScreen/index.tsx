import type { StaticScreenProps } from '@react-navigation/native';
import type { ViewParams } from '../../../components/ChecklistView';
import { InspectedReport, type InspectedReportParams } from './InspectedReport';
import { OwnReport, type OwnReportParams } from './OwnReport';

export type ReportParams = ViewParams &
  ((OwnReportParams & { isInspectionProject?: false }) | (InspectedReportParams & { isInspectionProject: true }));

/** The checklist and inventory of the cleaner's own job, or of a cleaning that they inspect. */
export const ChecklistAndInventory = ({ route: { params } }: StaticScreenProps<ReportParams>) =>
  params.isInspectionProject ? <InspectedReport {...params} /> : <OwnReport {...params} />;
