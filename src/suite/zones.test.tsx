import { act } from '@testing-library/react-native';
import { paths } from '../../e2e/paths';
import { changeOrganizationElsewhere } from '../test/organizationElsewhere';
import { getTexts, openAlone } from '../test/pages';
import { renderScreen } from '../test/renderScreen';
import { fetchOrganizationLatest } from './organizations/requests';

const organizationId = 'old-brewery';
/** Events have their own zone, posts the reader's, and a location's texts say what they like. */
const others = /settings|display|event|stream|\/information/;

test('times are those of the location’s clocks, which in Kathmandu are 45 minutes off all others', async () => {
  const { fetchFromService, rest, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  await changeOrganizationElsewhere(fetchFromService, organizationId, { timezoneId: 'Asia/Kathmandu' });
  await act(async () => store.dispatch(fetchOrganizationLatest({ organizationId })));
  const faults: string[] = [];
  let count = 0;
  for (const path of paths.filter((each) => each.includes(organizationId) && !others.test(each))) {
    await openAlone(path);
    await rest();
    const times = getTexts().filter((text) => /\b\d{1,2}:\d\d\b/.test(text));
    count += times.length;
    faults.push(...times.filter((text) => /\b\d{1,2}:(00|30)\b/.test(text)).map((text) => `${path}: ${text}`));
  }
  expect(count).toBeGreaterThan(30);
  expect(faults).toEqual([]);
});
