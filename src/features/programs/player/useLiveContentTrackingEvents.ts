import { useRef } from 'react'
import type { VideoPlayerEvent } from '@/shared/health-content/video/VideoPlayer'
import type { HealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useProgramTracking } from '../tracking/useProgramTracking'

const turns: Record<VideoPlayerEvent, { name: string; reason?: 'close' | 'complete' }> = {
  started: { name: 'started' },
  paused: { name: 'paused' },
  resumed: { name: 'resumed' },
  closed: { name: 'left', reason: 'close' },
  completed: { name: 'left', reason: 'complete' },
}

/** Tells analytics how a task's film is watched. Only a task with a `video` of its own counts as live content. */
export function useLiveContentTrackingEvents(program: HealthProgram, task: HealthProgramTask) {
  const { trackProgramEvent } = useProgramTracking(program)
  const total = useRef<number>(undefined)
  const { id: taskId, title, day } = task

  /** Times are in seconds. */
  return function track(type: VideoPlayerEvent, position: number, duration: number) {
    if (!('video' in task)) return
    if (type === 'started') total.current = duration
    const { name, reason } = turns[type]
    const currentTimeInSeconds = type === 'started' ? 0 : position
    trackProgramEvent({
      name: `health_program_live_content_${name}`,
      properties: {
        taskId,
        title,
        day,
        contentType: 'video',
        reason,
        currentTimeInSeconds,
        totalDurationInSeconds: total.current,
        completionPercentage: total.current ? currentTimeInSeconds / total.current : undefined,
      },
    })
  }
}
