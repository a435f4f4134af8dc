import { flightNames, flightOf } from 'client/Script/data/battle/flights';
import { clipSeconds, waypoints, type Waypoint } from 'client/Script/data/battle/flightPath';
import type { BundleSource, Clip, Track } from 'engine';

type Axis = 'x' | 'y' | 'angle';

function track(places: Waypoint[], property: Axis): Track {
  const round = (value: number) => Math.round(value * 10) / 10;
  return { path: '', property, keys: places.map((place) => [place.seconds, round(place[property])]) };
}

/** The clip that flies a plane along its path, inside the node that holds the plane. */
function clipOf(name: string): Clip | undefined {
  const places = waypoints(name);
  if (!places) return undefined;
  return {
    name,
    length: clipSeconds(name),
    ...(flightOf(name)!.flight.loop ? { loop: true } : {}),
    tracks: [track(places, 'x'), track(places, 'y'), track(places, 'angle')],
  };
}

const clips = new Map<string, Clip | undefined>();

function clip(name: string): Clip | undefined {
  if (!clips.has(name)) clips.set(name, clipOf(name));
  return clips.get(name);
}

/** The flights of enemies, one clip a flight. */
export const bundle: BundleSource = {
  get: (path, kind = 'clip') => (kind === 'clip' ? clip(path) : undefined),
  list: (_folder, kind = 'clip') => (kind === 'clip' ? flightNames() : []),
};
