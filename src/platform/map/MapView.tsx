import * as MapLibre from '@maplibre/maplibre-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getSandboxAddress } from '../address';
import { type MapProps, type MapRegion, toFeatures, toGrouping } from './mapTypes';

const sandbox = getSandboxAddress();
if (sandbox) {
  // The map fetches its style, and all that the style names, by itself.
  MapLibre.TransformRequestManager.addUrlTransform({
    id: 'sandbox',
    find: '^https://((?:[a-z0-9-]+\\.)+example)',
    replace: `${sandbox}/~/$1`,
  });
}

const surround = (padding = 0) => ({ top: padding, right: padding, bottom: padding, left: padding });

const toView = (region: MapRegion) =>
  'bounds' in region ? { bounds: region.bounds, padding: surround(region.padding) } : region;

export default function MapView({
  mapStyle,
  region,
  minZoom,
  maxZoom,
  markers = [],
  circles = [],
  label,
  onIdle,
  onMove,
  onPress,
  onFailure,
}: MapProps) {
  const map = useRef<MapLibre.MapRef>(null);
  const camera = useRef<MapLibre.CameraRef>(null);
  const shownRegion = useRef(region);
  const isOpen = useRef(false);

  useEffect(() => {
    if (shownRegion.current !== region) {
      shownRegion.current = region;
      void camera.current?.setStop({ ...toView(region), duration: 0 });
    }
  }, [region]);

  /** The first movement ends before or after this, and on some phones not at all. */
  async function tellOpeningView() {
    const visible = await map.current?.getBounds();
    isOpen.current = true;
    if (visible) {
      onIdle?.(visible, false);
    }
  }

  return (
    <MapLibre.Map
      ref={map}
      style={styles.map}
      mapStyle={mapStyle}
      accessibilityLabel={label}
      logo={false}
      attribution={false}
      scaleBar={false}
      compass={false}
      touchRotate={false}
      touchPitch={false}
      onDidFinishLoadingMap={() => void tellOpeningView()}
      onDidFailLoadingMap={onFailure}
      onRegionIsChanging={onMove}
      onRegionDidChange={({ nativeEvent }) => {
        if (isOpen.current) {
          onIdle?.(nativeEvent.bounds, nativeEvent.userInteraction);
        }
      }}
      onPress={onPress}
    >
      <MapLibre.Camera
        ref={camera}
        initialViewState={toView(shownRegion.current)}
        minZoom={minZoom}
        maxZoom={maxZoom}
      />
      {circles.map((group) => (
        <MapLibre.GeoJSONSource
          key={group.id}
          id={group.id}
          data={toFeatures(group.at)}
          {...toGrouping(group)}
        >
          <MapLibre.Layer id={group.id} type="circle" paint={group.paint} />
        </MapLibre.GeoJSONSource>
      ))}
      {markers.map(({ id, at, view, layer }) => (
        <MapLibre.Marker key={id} id={id} lngLat={at} style={{ zIndex: layer }}>
          {view}
        </MapLibre.Marker>
      ))}
    </MapLibre.Map>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
