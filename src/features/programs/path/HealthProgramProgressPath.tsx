import { useMemo } from 'react'
import {
  ProgressPath,
  type GetItemSize,
  type ProgressPathProps,
} from '@/shared/common-mobile/progress-path/ProgressPath'
import { ProgressPathItem } from '@/shared/common-mobile/progress-path/ProgressPathItem'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getTaskPicture } from '../program/descriptions'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useT } from '../typed'
import { HealthProgramProgressPathEvent } from './HealthProgramProgressPathEvent'
import {
  getEventStatusOnPath,
  getPathPlaces,
  getTaskStatusOnPath,
  isEvent,
  type PathEvent,
  type PathPlace,
} from './places'
import { usePlaceName } from './usePlaceName'

type Drawing = Omit<ProgressPathProps<PathPlace>, 'items' | 'itemCount' | 'buildItem' | 'activePathColor'>

interface Props extends Drawing {
  program: FullHealthProgram
  /** For a day that has begun or is over. */
  onTaskPressed?(task: HealthProgramTask): void
  /** What a press on one that has been reached does, if anything. */
  openingOf?(event: PathEvent): (() => void) | undefined
  /** Everything but the day in focus is still being prepared. */
  areStatusesLoading?: boolean
  showEvents?: boolean
}

/** A programme's days and what comes between them, as far as the member is. */
export function HealthProgramProgressPath(props: Props) {
  const { program, onTaskPressed, openingOf, areStatusesLoading = false, showEvents, ...path } = props
  const { focusedItem, pathProperties } = path
  const t = useT()
  const nameOf = usePlaceName(program)
  const places = useMemo(
    () => getPathPlaces(program, pathProperties.maxItems, showEvents),
    [program, pathProperties.maxItems, showEvents],
  )

  function buildTask(task: HealthProgramTask, index: number, getItemSize: GetItemSize) {
    const status = getTaskStatusOnPath(index, focusedItem, areStatusesLoading)
    const tile = (
      <ProgressPathItem
        picture={({ size, blurRadius }) => (
          <DatoImage image={getTaskPicture(task)} width={size} height={size} blurRadius={blurRadius} />
        )}
        status={status}
        itemSize={getItemSize(index, status)}
        isDarkTheme={program.theme?.isDarkTheme}
      />
    )
    const state = t(`healthProgram:progressPath.state.${status}`)
    return {
      component: tile,
      status,
      label: t('healthProgram:progressPath.day', { day: task.day, title: nameOf(task), state }),
      onPress: onTaskPressed && index <= focusedItem.index ? () => onTaskPressed(task) : undefined,
    }
  }

  function buildEvent(event: PathEvent, index: number) {
    const status = getEventStatusOnPath(event, index, focusedItem, areStatusesLoading)
    const name = nameOf(event)
    return {
      component: <HealthProgramProgressPathEvent event={event} status={status} />,
      status,
      label: status === 'active' ? name : `${name}, ${t(`healthProgram:progressPath.state.${status}`)}`,
      onPress: index <= focusedItem.index ? openingOf?.(event) : undefined,
    }
  }

  return (
    <ProgressPath
      {...path}
      items={places}
      itemCount={places.length}
      buildItem={(index, place, getItemSize) =>
        isEvent(place) ? buildEvent(place, index) : buildTask(place, index, getItemSize)
      }
    />
  )
}
