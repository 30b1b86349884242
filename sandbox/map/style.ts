import type { StyleSpecification } from 'maplibre-gl';
import { Hosts } from '../../src/core/config/hosts';
import { FINEST } from './tiles';

const SOURCE = 'city';
/** The map draws letters with the device's own font. */
const FONT = ['sans-serif'];
/** No tiles before: from there a city is a dot. */
const FARTHEST = 7;

const colours = {
  country: '#eef1e4',
  town: '#f3f0e9',
  centre: '#ebe6db',
  airport: '#e4e3ee',
  railway: '#c3c1c9',
  park: '#c9e6b8',
  wood: '#d6e8c8',
  sand: '#f5e6c0',
  water: '#a9d8f0',
  street: '#ffffff',
  edge: '#dcd7ca',
  motorway: '#fbdc94',
  motorwayEdge: '#e6bd62',
  text: '#4d5766',
  quietText: '#737b8a',
  parkText: '#4f8447',
};

const widthAt = (...stops: number[]) =>
  ['interpolate', ['exponential', 1.6], ['zoom'], ...stops] as unknown as number;
const ofKind = (kind: string) => ['==', ['get', 'kind'], kind] as unknown as boolean;

type Layer = StyleSpecification['layers'][number];

const area = (id: string, layer: string, colour: string, kind?: string): Layer => ({
  id,
  type: 'fill',
  source: SOURCE,
  'source-layer': layer,
  ...(kind && { filter: ofKind(kind) }),
  paint: { 'fill-color': colour },
});

const road = (id: string, kind: string, colour: string, width: number, minzoom = 0): Layer => ({
  id,
  type: 'line',
  source: SOURCE,
  'source-layer': 'roads',
  filter: ofKind(kind),
  minzoom,
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': colour, 'line-width': width },
});

const label = (kind: string, size: number, colour: string, minzoom: number, maxzoom = 24): Layer => ({
  id: `${kind}-name`,
  type: 'symbol',
  source: SOURCE,
  'source-layer': 'places',
  filter: ofKind(kind),
  minzoom,
  maxzoom,
  layout: { 'text-field': ['get', 'name'], 'text-font': FONT, 'text-size': size, 'text-max-width': 7 },
  paint: { 'text-color': colour, 'text-halo-color': '#ffffff', 'text-halo-width': 1.4 },
});

/** How the map of a city looks: quiet, so that prices stand out. */
export const cityStyle: StyleSpecification = {
  version: 8,
  name: 'City',
  sources: {
    [SOURCE]: {
      type: 'vector',
      tiles: [`${Hosts.maps}/tiles/city/{z}/{x}/{y}.pbf`],
      minzoom: FARTHEST,
      maxzoom: FINEST,
    },
  },
  layers: [
    { id: 'country', type: 'background', paint: { 'background-color': colours.country } },
    area('wood', 'ground', colours.wood, 'wood'),
    area('town', 'ground', colours.town, 'town'),
    area('centre', 'ground', colours.centre, 'centre'),
    area('airport', 'ground', colours.airport, 'airport'),
    area('park', 'ground', colours.park, 'park'),
    {
      id: 'sand',
      type: 'line',
      source: SOURCE,
      'source-layer': 'shore',
      paint: { 'line-color': colours.sand, 'line-width': widthAt(9, 1, 12, 5, 16, 70) },
    },
    area('sea', 'sea', colours.water),
    area('island', 'island', colours.town, 'town'),
    area('island-centre', 'island', colours.centre, 'centre'),
    area('island-park', 'island', colours.park, 'park'),
    area('water', 'water', colours.water),
    road('railway', 'railway', colours.railway, widthAt(9, 0.7, 13, 1.6, 17, 5)),
    road('side-edge', 'side', colours.edge, widthAt(11, 0.3, 12.3, 0.9, 13, 2.4, 16, 11, 19, 60), 11),
    road('main-edge', 'main', colours.edge, widthAt(9, 1.4, 13, 6, 16, 20, 19, 100)),
    road('motorway-edge', 'motorway', colours.motorwayEdge, widthAt(8, 1.4, 12, 5, 16, 22, 19, 110)),
    road('side', 'side', colours.street, widthAt(12.4, 0.2, 13, 1.5, 16, 9, 19, 54), 12.4),
    road('runway', 'runway', colours.street, widthAt(10, 1, 13, 5, 16, 40)),
    road('main', 'main', colours.street, widthAt(9, 0.8, 13, 4.6, 16, 17, 19, 92)),
    road('motorway', 'motorway', colours.motorway, widthAt(8, 0.8, 12, 3.6, 16, 18, 19, 100)),
    {
      id: 'street-name',
      type: 'symbol',
      source: SOURCE,
      'source-layer': 'roads',
      filter: ['has', 'name'],
      minzoom: 13,
      layout: {
        'symbol-placement': 'line',
        'symbol-spacing': 420,
        'text-field': ['get', 'name'],
        'text-font': FONT,
        'text-size': 11,
      },
      paint: { 'text-color': colours.text, 'text-halo-color': '#ffffff', 'text-halo-width': 1.4 },
    },
    label('park', 11, colours.parkText, 12.5),
    label('airport', 11, colours.quietText, 10),
    label('quarter', 12, colours.quietText, 11.2),
    label('city', 17, colours.text, 6, 12.5),
  ],
};
