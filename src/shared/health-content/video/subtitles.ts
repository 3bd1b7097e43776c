/** Times are in milliseconds from the start. */
export interface SubtitleCue {
  from: number
  to: number
  text: string
}

const TIME = '(?:(\\d+):)?(\\d\\d):(\\d\\d)[.,](\\d{3})'
const TIMES = new RegExp(`^\\s*${TIME}[ \\t]+-->[ \\t]+${TIME}`)
const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  nbsp: '\u00a0',
  lrm: '\u200e',
  rlm: '\u200f',
}

const toMs = ([hours = '0', minutes, seconds, ms]: string[]) =>
  ((Number(hours) * 60 + Number(minutes)) * 60 + Number(seconds)) * 1000 + Number(ms)

/** The cues of a WebVTT or SRT file as plain text. Notes and styles are left out; any other file is refused. */
export function readSubtitles(file: string): SubtitleCue[] {
  const blocks = file
    .replace(/\r\n?/g, '\n')
    .trim()
    .split(/\n{2,}/)
  const cues = blocks.flatMap((block) => {
    const lines = block.split('\n')
    const at = lines.findIndex((line) => TIMES.test(line))
    const [, ...times] = TIMES.exec(lines[at] ?? '') ?? []
    if (!times.length) return []
    const text = lines
      .slice(at + 1)
      .join('\n')
      .replace(/<[^>]*>/g, '')
      .replace(/&(\w+);/g, (all, name: string) => ENTITIES[name] ?? all)
      .trim()
    return { from: toMs(times.slice(0, 4)), to: toMs(times.slice(4)), text }
  })
  if (!cues.length && !file.trimStart().startsWith('WEBVTT')) throw new Error('This is no subtitles file')
  return cues
}

export function cueAt(cues: readonly SubtitleCue[], seconds: number) {
  const ms = seconds * 1000
  return cues.find(({ from, to }) => from <= ms && ms <= to)
}
