import { Linking, Platform } from 'react-native';

interface MapPlace {
  latitude: number;
  longitude: number;
  name: string;
}

/** Shows a place in the phone's own map, from where one can navigate. */
export async function openMap({ latitude, longitude, name }: MapPlace) {
  const place = `${latitude},${longitude}`;
  const label = encodeURIComponent(name);
  // iPhones know no geo links.
  await Linking.openURL(
    Platform.OS === 'ios' ? `maps://?ll=${place}&q=${label}` : `geo:${place}?q=${place}(${label})`,
  );
}

/** Opens another app by its own link, or what it has on the web for whoever lacks that app. */
export async function openAppOrWeb(appLink: string, webLink: string) {
  // Android says whether it can be opened only of apps that the manifest names.
  await Linking.openURL(appLink).catch(() => Linking.openURL(webLink));
}
