import { getTaskTitle } from '../program/descriptions'
import type { HealthProgram } from '../program/HealthProgram'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useT } from '../typed'
import { getEventTitleByType } from './eventKinds'
import { isEvent, type PathPlace } from './places'

/** What the member reads below a place, and hears of it. */
export function usePlaceName(program: HealthProgram) {
  const t = useT()
  const format = useFormatProgramString(program)
  return (place: PathPlace) =>
    isEvent(place)
      ? place.titleOnProgressPath
        ? format(place.titleOnProgressPath)
        : getEventTitleByType(place, t)
      : format(getTaskTitle(place))
}
