import type { CircleLayerSpecification } from 'maplibre-gl';
import type { ReactElement } from 'react';

export type Position = [longitude: number, latitude: number];
export type Bounds = [west: number, south: number, east: number, north: number];

/** Points of space stay free at each side of the bounds. */
export type MapRegion = { bounds: Bounds; padding?: number } | { center: Position; zoom: number };

export type MapMarker = {
  id: string;
  at: Position;
  /** Its centre lies at the position. What can be pressed in it has the style `pointerEvents: 'auto'`. */
  view: ReactElement;
  /** Above markers with a lower one. */
  layer?: number;
};

/** Circles that the map itself draws, also hundreds of them. They don't react to presses. */
export type MapCircles = {
  id: string;
  at: readonly Position[];
  /** Those closer to each other than so many points are drawn as one. */
  groupRadius?: number;
  paint: CircleLayerSpecification['paint'];
};

export type MapProps = {
  /** Address of the style, as production knows it. */
  mapStyle: string;
  /** What the map opens with. A new region shows at once, without a flight. */
  region: MapRegion;
  minZoom?: number;
  maxZoom?: number;
  markers?: readonly MapMarker[];
  /** Always the same ids in the same order. */
  circles?: readonly MapCircles[];
  /** For those who don't see the map. */
  label?: string;
  /** After the opening view and after every movement. A new region moves the map too. */
  onIdle?(visible: Bounds, isTravellersMove: boolean): void;
  /** While the view changes. */
  onMove?(): void;
  /** Beside the markers. */
  onPress?(): void;
  /** There is no map, only an empty ground. */
  onFailure?(): void;
};

export const toFeatures = (at: readonly Position[]): GeoJSON.FeatureCollection<GeoJSON.Point> => ({
  type: 'FeatureCollection',
  features: at.map((coordinates) => ({
    type: 'Feature',
    properties: {},
    geometry: { type: 'Point', coordinates },
  })),
});

export const toGrouping = ({ groupRadius }: MapCircles) =>
  groupRadius === undefined ? {} : { cluster: true, clusterRadius: groupRadius };
