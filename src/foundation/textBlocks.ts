import type { TextBlock } from '@/platform/textRecognition'

/** Whether `next` goes on where `block` ends: on the same line, at most a letter's height away. */
function continues({ frame: block }: TextBlock, { frame: next }: TextBlock) {
  const letter = Math.min(block.height, next.height)
  return Math.abs(block.y - next.y) < letter / 2 && next.x - (block.x + block.width) < letter
}

/** Joins what the recognition has cut apart, and gives the blocks from the top down. */
export function mergeTextBlocksInSameParagraph(blocks: TextBlock[]) {
  const merged: TextBlock[] = []
  for (const next of [...blocks].sort((a, b) => a.frame.x - b.frame.x)) {
    const start = merged.find((block) => continues(block, next))
    if (!start) {
      merged.push({ ...next })
      continue
    }
    // A cut at an address's "@" is no space.
    start.text += start.text.endsWith('@') || next.text.startsWith('@') ? next.text : ` ${next.text}`
    start.frame = { ...start.frame, width: next.frame.x + next.frame.width - start.frame.x }
  }
  return merged.sort((a, b) => a.frame.y - b.frame.y)
}
