/*
 * Checks how the location helpers read places, city and coordinates out of the differing shapes of
 * a search answer. The rows of each table pair one input with its expected result.
 */
import type { LocationPoi, LocationSearchResult } from '@velmora/client';
import { locationPromptCityFromResult, locationSelectionFromItem, placesIn } from './locationModel';

const poi = { name: '绿野轻食' };

// In the first row an empty pois stands before a filled list and still wins, so nothing is listed.
test.each<[LocationSearchResult, number]>([
  [{ pois: [], list: [poi] }, 0],
  [{ data: { list: [poi] } }, 1],
  [{ data: { items: [poi] } }, 0],
])('%j lists %i places', (result, count) => {
  expect(placesIn(result)).toHaveLength(count);
});

test.each<[LocationSearchResult, string]>([
  [{ city: ' 云川市 ' }, '云川市'],
  [{ prompt: [{}, { admins: [{ adminName: ' ' }, { name: '北京市' }] }] }, '北京市'],
  [{ data: { promptCity: '云川市' } }, '云川市'],
  [{}, ''],
])('%j is about %s', (result, city) => {
  expect(locationPromptCityFromResult(result)).toBe(city);
});

// Only the named fields are compared. The hint 提示市 surfaces just where the item itself tells no
// city.
test.each<[LocationPoi, object]>([
  [{ lonlat: ' 116.4 , 39.9 ' }, { longitude: 116.4, latitude: 39.9, lonlat: '116.4,39.9' }],
  [
    { location: { lng: 116.1 }, latitude: '39.2' },
    { longitude: 116.1, latitude: 39.2 },
  ],
  [
    { longitude: '', latitude: 39 },
    { longitude: undefined, lonlat: undefined },
  ],
  [{ addressComponent: { county: '临江区', district: '别区' } }, { district: '临江区' }],
  [{ promptCity: '云川市' }, { city: '云川市', promptCity: '云川市' }],
  [{}, { name: '', address: '', city: '提示市', promptCity: '提示市' }],
])('the place %j', (item, expected) => {
  expect(locationSelectionFromItem(item, '提示市')).toMatchObject(expected);
});
