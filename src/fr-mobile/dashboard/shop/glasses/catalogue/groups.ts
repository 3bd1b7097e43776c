import type { EyewearFrame } from '@/api-sdk/fr/glasses'

/** By group code: one model in its colours. */
export type FrameGroups = Record<string, EyewearFrame[]>

export function extractFrameGroups(frames: readonly EyewearFrame[]): FrameGroups {
  const groups: FrameGroups = {}
  for (const frame of frames) if (frame.groupCode) (groups[frame.groupCode] ??= []).push(frame)
  return groups
}
