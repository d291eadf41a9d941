/*
 * Renders the smaller parts used around projects, such as type icons, badges, tags, cost lists and
 * file tiles, as fixed samples without state. The icons and badges are generated from the app's
 * own lists of types, so a type added there appears here by itself. Handlers do nothing, since
 * only the look matters.
 */
import { View } from 'react-native';
import { FileTile } from '../../src/components/FileTile';
import { LoadFailed } from '../../src/components/LoadFailed';
import { MandatoryPill } from '../../src/components/MandatoryPill';
import { NotificationBanner } from '../../src/components/NotificationBanner';
import { PaymentRequestItemList } from '../../src/components/PaymentRequestItemList';
import { ProjectTags } from '../../src/components/ProjectTags';
import { ProjectTypeDetailBadge } from '../../src/components/ProjectTypeDetailBadge';
import { ProjectTypesImage } from '../../src/components/ProjectTypesImage';
import { PaymentLogTypes } from '../../src/utils/payments';
import { getProjectTypeName, PROJECT_TYPES } from '../../src/utils/projectTypes';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const nothing = () => {};
/**
 * The values, not the property names, are what the icons and badges take as type and as React key.
 * In the first sample they are joined with the payment types, so a value found in both lists would
 * give two children the same key. A type for which no name is returned is labelled 'Checkout'.
 */
const types = Object.values(PROJECT_TYPES);
/**
 * Without 'as const' TypeScript would widen 'row' and 'wrap' to string, and the View would reject
 * the object as a style.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;

/**
 * Reads the list of items that is defined below it, which is fine because this happens at render
 * time, when the constant has been set.
 */
export const ProjectPieces = () => (
  <>
    <Sample title="Project types and payments">
      <View style={row}>
        {[...types, ...Object.values(PaymentLogTypes)].map((type) => (
          <ProjectTypesImage key={type} type={type} size={20} />
        ))}
      </View>
    </Sample>
    <Sample title="Badges of project types">
      <View style={row}>
        {types.map((key) => (
          <ProjectTypeDetailBadge key={key} projectType={{ key, translated_key: getProjectTypeName(key) ?? 'Checkout' }} size={16} />
        ))}
        <ProjectTypeDetailBadge
          projectType={{ key: 'inspection', translated_key: 'A type whose name is longer than any screen on which it shows' }}
          size={16}
        />
      </View>
    </Sample>
    <Sample title="Tags, one of them unknown">
      <ProjectTags tags={['in_progress', 'not_paid', 'paid', 'guests_arrive_same_day', 'quality_control_pass', 'completed_on_rotamint']} />
    </Sample>
    <Sample title="Nothing came">
      <LoadFailed reload={nothing} />
    </Sample>
    <Sample title="Mandatory">
      <MandatoryPill />
    </Sample>
    <Sample title="Only the projects of a notification">
      <NotificationBanner amount={1} showAll={nothing} />
    </Sample>
    <Sample title="What a job has cost, to be changed and to be read">
      <PaymentRequestItemList paymentRequestItems={items} currency="$" total={15.5} onEditItem={nothing} />
      <PaymentRequestItemList paymentRequestItems={items.slice(1)} currency="€" total={8.5} allowEdit={false} />
    </Sample>
    <Sample title="Stored files: a photo, a document, one on its way">
      <View style={row}>
        <FileTile address={plainPicture('#F57846')} size={64} />
        <FileTile address="https://example.com/Receipt.pdf" size={64} onPress={nothing} />
        <FileTile address="https://example.com/Receipt.pdf" size={64} isLoading />
      </View>
    </Sample>
  </>
);

/**
 * The totals are passed in by hand and must fit these numbers. Soap costs 2 × 3.50 = 7.00 and
 * bulbs 2 × 4.25 = 8.50, which makes the 15.5 of the editable list. The read-only list uses
 * slice(1), which drops the soap and leaves 8.5.
 */
const items = [
  { title: 'Dish soap', description: 'The bottle was empty.', quantity: 2, unitPrice: 3.5 },
  { title: 'Light bulbs', description: 'Two had burnt out.', quantity: 2, unitPrice: 4.25 },
];
