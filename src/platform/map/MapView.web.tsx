import { type GeoJSONSource, type MapOptions, Marker, Map as WebMap } from 'maplibre-gl';
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { resolveAddress } from '../address';
import {
  type MapCircles,
  type MapMarker,
  type MapProps,
  type MapRegion,
  toFeatures,
  toGrouping,
} from './mapTypes';

/** All that a map without controls needs. The library's own style sheet would load with the app's first page. */
const STYLES = `.maplibregl-canvas, .maplibregl-marker { position: absolute; left: 0; top: 0 }
  .maplibregl-canvas-container { touch-action: none }
  .maplibregl-marker { pointer-events: none; will-change: transform }
  .maplibregl-canvas { outline-offset: -2px }`;

const toView = (region: MapRegion): Partial<MapOptions> =>
  'bounds' in region
    ? { bounds: region.bounds, fitBoundsOptions: { padding: region.padding } }
    : { center: region.center, zoom: region.zoom };

function show(map: WebMap, region: MapRegion) {
  if ('bounds' in region) {
    map.fitBounds(region.bounds, { padding: region.padding, duration: 0 });
  } else {
    map.jumpTo({ center: region.center, zoom: region.zoom });
  }
}

export default function MapView({ markers = [], circles = [], ...properties }: MapProps) {
  const { region } = properties;
  const frame = useRef<HTMLDivElement>(null);
  const latest = useRef(properties);
  latest.current = properties;
  const shownRegion = useRef(region);
  const [map, setMap] = useState<WebMap>();

  useEffect(() => {
    const { mapStyle, minZoom, maxZoom, label } = latest.current;
    const opened = new WebMap({
      container: frame.current ?? '',
      style: mapStyle,
      transformRequest: (url) => ({ url: resolveAddress(url) }),
      ...toView(shownRegion.current),
      minZoom,
      maxZoom,
      attributionControl: false,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      locale: label ? { 'Map.Title': label } : undefined,
    });
    opened.touchZoomRotate.disableRotation();
    opened.keyboard.disableRotation();
    const tellBounds = (isTravellersMove: boolean) => {
      const [[west, south], [east, north]] = opened.getBounds().toArray();
      latest.current.onIdle?.([west, south, east, north], isTravellersMove);
    };
    // Not "load", which waits for every tile and never comes when one is missing.
    void opened.once('style.load', () => {
      opened.off('error', tellFailure);
      setMap(opened);
      tellBounds(false);
      // The event "idle" also comes when circles have changed. A map that changes its size moves without a hand on it.
      opened.on('moveend', ({ originalEvent }) => tellBounds(originalEvent !== undefined));
    });
    // A missing tile leaves a gap; without its style there is nothing.
    const tellFailure = () => latest.current.onFailure?.();
    opened.on('error', tellFailure);
    opened.on('move', () => latest.current.onMove?.());
    opened.on('click', ({ originalEvent }) => {
      if (originalEvent.target === opened.getCanvas()) {
        latest.current.onPress?.();
      }
    });
    return () => opened.remove();
  }, []);

  useEffect(() => {
    if (map && shownRegion.current !== region) {
      shownRegion.current = region;
      show(map, region);
    }
  }, [map, region]);

  return (
    <div ref={frame} style={{ flex: 1, position: 'relative', isolation: 'isolate', overflow: 'hidden' }}>
      <style href="map" precedence="low">
        {STYLES}
      </style>
      {map && circles.map((group) => <DrawnCircles key={group.id} map={map} {...group} />)}
      {map && markers.map((marker) => <PlacedMarker key={marker.id} map={map} {...marker} />)}
    </div>
  );
}

function DrawnCircles({ map, ...group }: MapCircles & { map: WebMap }) {
  const { id, at } = group;
  const first = useRef(group);
  useEffect(() => {
    const { id: source, paint } = first.current;
    map.addSource(source, { type: 'geojson', data: toFeatures([]), ...toGrouping(first.current) });
    map.addLayer({ id: source, type: 'circle', source, paint });
  }, [map]);
  useEffect(() => void map.getSource<GeoJSONSource>(id)?.setData(toFeatures(at)), [map, id, at]);
  return null;
}

function PlacedMarker({ map, at: [longitude, latitude], view, layer = 0 }: MapMarker & { map: WebMap }) {
  const [marker] = useState(() => new Marker({ element: document.createElement('div') }));
  const element = marker.getElement();
  useEffect(() => {
    marker.setLngLat([longitude, latitude]).addTo(map);
    // The view has a role and a name of its own.
    element.removeAttribute('aria-label');
    element.removeAttribute('role');
  }, [marker, element, map, longitude, latitude]);
  useEffect(() => {
    element.style.zIndex = String(layer);
  }, [element, layer]);
  useEffect(() => () => void marker.remove(), [marker]);
  return createPortal(view, element);
}
