import type { StaticScreenProps } from '@react-navigation/native';
import { InspectedReport, type InspectedReportParams } from './InspectedReport';
import { OwnReport, type OwnReportParams } from './OwnReport';

type ReportParams = (OwnReportParams & { isInspectionProject?: false }) | (InspectedReportParams & { isInspectionProject: true });

/** A job's checklist and inventory: the cleaner's own to work through, or those of a cleaning that is inspected. */
export const ChecklistAndInventory = ({ route: { params } }: StaticScreenProps<ReportParams>) =>
  params.isInspectionProject ? <InspectedReport {...params} /> : <OwnReport {...params} />;
