/*
 * Checks saving, sending and cancelling payment requests when the phone and the server may
 * disagree. `open` puts job 7 into a new store, and `current` reads its last payment request.
 * `answerRequests` maps requests to answers and returns a growing list of what was asked. An
 * answer written as a getter is worked out during the request, so it can depend on earlier
 * requests or change the store midway. Where the load answers 'no connection', the expected state
 * can come only from the save's answer or from changes made on the phone.
 */
import { File, Paths } from 'expo-file-system';
import { saveToAlbum } from '../platform/mediaLibrary';
import { ownFiles } from '../platform/ownFiles';
import { setProfile } from '../reducers/contractor';
import { setProject } from '../reducers/project';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import { answerRequests, fieldNames } from '../services/answerRequests';
import type { ContractorAnswer } from '../services/contractor';
import type { PaymentRequest, ProjectAnswer } from '../services/projects';
import { keepLeftCaptures } from './keepLocalCopy';
import { cancelPaymentRequest, savePaymentDraft, sendPaymentRequest } from './paymentRequests';
import { fetchProjectData } from './projects';

jest.mock('../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../platform/files', () => ({ leftCaptures: async () => [] }));
jest.mock('../platform/formFile', () => ({ appendFile: jest.fn() }));
jest.mock('../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
// Granted at once, so a refused permission can't be the reason why a receipt isn't moved.
jest.mock('../platform/permissions', () => ({ permissions: { photoLibrary: { request: async () => 'granted' } } }));

const save = 'POST /api/3.0/contractor/payment-requests/draft';
const send = 'POST /api/3.0/contractor/payment-requests/save';
const load = 'GET /api/3.0/contractors/assignments/7';

const soap = { title: 'Soap', description: 'Empty', quantity: 1, unitPrice: 3 };
const bulb = { title: 'Bulb', description: 'Broken', quantity: 1, unitPrice: 4 };
/**
 * Label and token are equal here, unlike in a draft that the app creates itself, whose token is
 * 'Draft'. That lets a test tell the two apart.
 */
const request = (label: string, more = {}) => ({ id: 1, status: { label, token: label }, currencySymbol: '$', ...more }) as PaymentRequest;
const job = (...paymentRequests: PaymentRequest[]) =>
  ({ id: 7, projectId: 70, isAssignment: true, paymentRequests }) as unknown as ProjectAnswer;

function open(...requests: PaymentRequest[]) {
  const store = createStore();
  store.dispatch(setProject(job(...requests)));
  // `current` is a function because each change produces a new state. It takes the last request,
  // since refused ones stay in the list before the new one.
  return { store, current: () => store.getState().project.paymentRequests?.at(-1) };
}

/**
 * The body is a form that yields name and value pairs, with the draft as JSON text in one field.
 */
const draftIn = (body: unknown) => JSON.parse(String(new Map(body as Iterable<[string, unknown]>).get('draft')));

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('each save waits for the previous save and keeps its changes', async () => {
  const { store, current } = open(request('draft', { draft: { items: [], files: ['a.pdf'] } }));
  const asked = answerRequests({
    [load]: 'no connection',
    // Echoes the draft that was just sent, as a server that stores it would. The last entry of
    // `asked` is this save, because a request is listed before its answer is read.
    get [save]() {
      return { data: { data: { draft: draftIn(asked.at(-1)?.body) } } };
    },
  });
  const add = (item: typeof soap) => savePaymentDraft(7, (draft) => ({ ...draft, items: [...(draft.items ?? []), item] }));
  // Both saves start from the same empty list. If the second didn't wait, it would send only the
  // bulb and the soap would be lost.
  await Promise.all([store.dispatch(add(soap)), store.dispatch(add(bulb))]);
  const saves = asked.filter(({ request: name }) => name === save);
  expect(saves.map(({ body }) => fieldNames(body))).toEqual(Array(2).fill(['assignmentId', 'typeId', 'draft']));
  // The file survives although the changes touch only the items.
  expect(current()?.draft).toEqual({ items: [soap, bulb], files: ['a.pdf'] });
});

test("changes from another phone are kept, and a request sent there isn't sent again", async () => {
  const { store } = open(request('draft', { draft: { items: [] } }));
  // The phone knows an empty draft, but the server already has the soap from another device.
  const answers = { [save]: { data: { data: { draft: {} } } }, [load]: { data: job(request('draft', { draft: { items: [soap] } })) } };
  const asked = answerRequests(answers);
  const addBulb = () => store.dispatch(savePaymentDraft(7, (draft) => ({ ...draft, items: [...(draft.items ?? []), bulb] })));
  await addBulb();
  // The change was applied to the loaded draft and not to the phone's, so the save contains both
  // items.
  expect(draftIn(asked.find(({ request: name }) => name === save)?.body)).toEqual({ items: [soap, bulb] });

  // The other device has sent and cancelled the request, so its draft is empty.
  answers[load] = { data: job(request('canceled')) };
  // A canceled request doesn't count as sent, so this call has to fail instead of reporting
  // success.
  await expect(store.dispatch(sendPaymentRequest(7))).rejects.toThrow();
  // A pending request does count, so the next call succeeds without posting anything.
  answers[load] = { data: job(request('pending')) };
  await store.dispatch(sendPaymentRequest(7));
  expect(asked.map(({ request: name }) => name)).not.toContain(send);
  // A second request isn't started, either.
  await expect(addBulb()).rejects.toThrow();
  // The one save is from the first `addBulb`; the second was refused before its upload.
  expect(asked.filter(({ request: name }) => name === save)).toHaveLength(1);
});

/**
 * Returns the address of the kept file, which the tests use from here on instead of that of the
 * cache file.
 */
function keepPhoto(name: string) {
  const photo = new File(Paths.cache, name);
  photo.write('pixels');
  return ownFiles.ofReceipts.keep(photo.uri);
}

// Each row names the request during which the log-out happens, its answer and the number of files
// moved. In the second row that is the load before the upload, so the upload never begins.
test.each([
  ['is moved to the photo library if its upload fails', save, 'no connection', 1],
  ["is moved to the photo library if its upload hasn't started", load, 'no connection', 1],
  ["isn't moved if its upload succeeds", save, { data: { data: { draft: {} } } }, 0],
] as const)('after a log-out, a receipt %s', async (_, request, answer, moved) => {
  const uri = keepPhoto('receipt.jpg');
  const { store } = open();
  store.dispatch(setProfile({ id: 7 } as ContractorAnswer));
  answerRequests({
    get [request]() {
      // Runs in the middle of the request, so the save goes on after its store has been emptied.
      store.dispatch(resetStore());
      return answer;
    },
  });
  // The rows share this mock, so calls from an earlier row would be counted without it.
  jest.mocked(saveToAlbum).mockClear();
  await store.dispatch(savePaymentDraft(7, (known) => known, [{ uri, isFromCamera: true }])).catch(() => {});
  // Gives work that the save's promise doesn't cover a chance to finish.
  await new Promise((resolve) => setTimeout(resolve));
  expect(jest.mocked(saveToAlbum).mock.calls).toEqual(Array(moved).fill([uri, expect.any(String)]));
  // The app's own copy is gone in each case, whether the receipt was uploaded or moved.
  expect(new File(uri).exists).toBe(false);
});

test('a receipt is moved to the photo library if the app ended during its upload', async () => {
  const uploading = new File(keepPhoto('new.jpg'));
  // Written straight into the folder without `keep`, like a file from an earlier run of the app.
  // `new.jpg` went through `keep` in this run, so it counts as still uploading and has to stay.
  const left = new File(uploading.parentDirectory, 'old.jpg');
  left.write('pixels');
  await keepLeftCaptures();
  expect(jest.mocked(saveToAlbum).mock.lastCall).toEqual([left.uri, expect.any(String)]);
  expect([left.exists, uploading.exists]).toEqual([false, true]);
});

test('after a lost response, an item that the server has saved is shown', async () => {
  const { store, current } = open(request('draft', { draft: { items: [] } }));
  const saved = { items: [soap] };
  const asked = answerRequests({
    [save]: 'no connection',
    // The draft contains the soap as soon as a save was asked for, so the server has stored it
    // although its response was lost.
    get [load]() {
      const isSaved = asked.some(({ request: name }) => name === save);
      return { data: job(request('draft', { draft: isSaved ? saved : { items: [] } })) };
    },
  });
  // The caller still gets the error, even though the state is corrected afterwards.
  await expect(store.dispatch(savePaymentDraft(7, () => saved))).rejects.toThrow('Network Error');
  // The reload after the failure isn't part of the rejected promise, so the test has to wait for
  // it.
  await new Promise((resolve) => setTimeout(resolve));
  expect(current()?.draft).toEqual(saved);
});

test('a project load is repeated if a save finishes first', async () => {
  const { store, current } = open(request('draft', { draft: { items: [] } }));
  const saved = { items: [soap] };
  const asked = answerRequests({
    [save]: { data: { data: { draft: saved } } },
    get [load]() {
      const isSaved = asked.some(({ request: name }) => name === save);
      return { data: job(request('draft', { draft: isSaved ? saved : { items: [] } })) };
    },
  });
  // Starts before the save, so its first answer may have the empty draft. Shown after the save,
  // that answer would remove the soap from the screen.
  const reading = store.dispatch(fetchProjectData(7, true));
  await store.dispatch(savePaymentDraft(7, () => saved));
  await reading;
  expect(current()?.draft).toEqual(saved);
});

test.each([
  ['the first request', []],
  ['a new request after a refusal', [request('rejected')]],
])('saving %s loads its status and currency', async (_, before) => {
  const { store, current } = open(...before);
  // The save returns only the draft. Id 2, the status and the currency can come only from the load
  // that follows, so comparing with the whole object proves that it took place.
  const begun = request('draft', { id: 2, draft: { files: ['b.jpg'] } });
  answerRequests({ [save]: { data: { data: { draft: begun.draft } } }, [load]: { data: job(...before, begun) } });
  await store.dispatch(savePaymentDraft(7, (draft) => draft));
  expect(current()).toEqual(begun);
});

test.each([
  ['the first request', []],
  ['a new request after a refusal', [request('rejected')]],
])("%s begins as a draft even if the project can't be loaded", async (_, before) => {
  const { store, current } = open(...before);
  const draft = { items: [soap] };
  answerRequests({ [save]: { data: { data: { draft } } }, [load]: 'no connection' });
  await store.dispatch(savePaymentDraft(7, () => draft));
  // Without a load the app fills in the status itself, so that the request can be edited further.
  expect(current()).toMatchObject({ status: { label: 'draft', token: 'Draft' }, draft });
});

const draft = request('draft', { draft: { items: [soap], files: ['a.pdf'] } });

test('a request is sent only once, even after several presses, and becomes pending', async () => {
  const { store, current } = open(draft);
  const asked = answerRequests({ [load]: 'no connection' });
  const press = () => store.dispatch(sendPaymentRequest(7));
  // Two presses overlap and a third follows, which covers both a send in progress and one that is
  // done. The send has no entry in the answers and succeeds all the same.
  await Promise.all([press(), press()]);
  await press();
  expect(asked.filter(({ request: name }) => name === send)).toHaveLength(1);
  // The load fails, so the pending request is built from the draft: the file name becomes an
  // object with a `path`, and the total is 1 × 3 = 3.
  expect(current()).toMatchObject({ status: { label: 'pending' }, items: [soap], files: [{ path: 'a.pdf' }], totalAmount: 3 });

  await store.dispatch(cancelPaymentRequest(7, current() as PaymentRequest));
  expect(current()?.status?.label).toBe('canceled');
});

describe('a request with a lost response', () => {
  test('counts as sent if the server has it', async () => {
    const { store, current } = open(draft);
    // The send fails, but the load afterwards finds the request pending, so the promise resolves
    // instead of rejecting.
    answerRequests({ [send]: 'no connection', [load]: { data: job(request('pending')) } });
    await store.dispatch(sendPaymentRequest(7));
    expect(current()?.status?.label).toBe('pending');
  });

  test('is canceled if the server says so', async () => {
    const { store, current } = open(request('pending'));
    const cancel = 'POST /api/3.0/contractor/payment-requests/cancel/1';
    // The same rule for cancelling: the state on the server decides, not the lost response.
    answerRequests({ [cancel]: 'no connection', [load]: { data: job(request('canceled')) } });
    await store.dispatch(cancelPaymentRequest(7, current() as PaymentRequest));
    expect(current()?.status?.label).toBe('canceled');
  });

  test('is not sent twice', async () => {
    const { store } = open(draft);
    // Neither the send nor the check gets an answer, so the outcome is unknown and the caller sees
    // the error.
    answerRequests({ [send]: 'no connection', [load]: 'no connection' });
    await expect(store.dispatch(sendPaymentRequest(7))).rejects.toThrow('Network Error');
    const asked = answerRequests({ [load]: { data: job(request('pending')) } });
    await store.dispatch(sendPaymentRequest(7));
    // Both requests are loads, so the second press asked for the state and posted nothing. The
    // query is cut off before comparing.
    expect(asked.map(({ request: name }) => name.split('?')[0])).toEqual([load, load]);
  });

  test("can't be changed before a retry if the server has it", async () => {
    const { store, current } = open(draft);
    answerRequests({ [send]: 'no connection', [load]: 'no connection' });
    await expect(store.dispatch(sendPaymentRequest(7))).rejects.toThrow('Network Error');
    const asked = answerRequests({ [save]: { data: { data: { draft: {} } } }, [load]: { data: job(request('pending')) } });
    // The unknown outcome is looked up before the change is saved. The request turns out to be
    // pending, so the edit is refused.
    await expect(store.dispatch(savePaymentDraft(7, () => ({ items: [soap, bulb] })))).rejects.toThrow(
      'You can only send one request per project',
    );
    expect(asked.map(({ request: name }) => name)).not.toContain(save);
    // The refusal also updates the screen, which showed a draft until now.
    expect(current()?.status?.label).toBe('pending');
  });

  test("is sent again if the server doesn't have it", async () => {
    const { store } = open(draft);
    // This time the server answers that it still has a draft, so the request was certainly not
    // sent and a retry may post it.
    answerRequests({ [send]: { status: 500 }, [load]: { data: job(draft) } });
    await expect(store.dispatch(sendPaymentRequest(7))).rejects.toThrow();
    const asked = answerRequests({ [load]: { data: job(draft) } });
    await store.dispatch(sendPaymentRequest(7));
    // The retry sends the unchanged draft, with its items and files as separate fields.
    expect(asked.find(({ request: name }) => name === send)?.body).toEqual({ assignmentId: 7, typeId: 1, items: [soap], files: ['a.pdf'] });
  });
});
