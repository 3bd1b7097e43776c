interface Place {
  width: number
  height: number
  /** To the right, and clockwise. */
  move: number
  turn: number
  isBehind: boolean
}

const three = {
  left: { width: 184, height: 175, move: -72, turn: -5.8, isBehind: true },
  right: { width: 184, height: 175, move: 72, turn: 4.8, isBehind: true },
  front: { width: 232, height: 216, move: 0, turn: -1.6, isBehind: false },
} satisfies Record<string, Place>
const two = {
  back: { width: 242, height: 180, move: 22, turn: 2.2, isBehind: true },
  front: { width: 268, height: 216, move: -12, turn: -0.6, isBehind: false },
} satisfies Record<string, Place>

/** From the back to the front. A place without an exercise is an empty plate. */
export function layPictures<Exercise extends { id: string }>(
  exercises: readonly Exercise[],
  isDone: (id: string) => boolean,
): (Place & { exercise?: Exercise })[] {
  const [first, second, third] = exercises
  if (!first) return []
  if (second && third)
    return [
      { ...three.left, exercise: second },
      { ...three.right, exercise: third },
      { ...three.front, exercise: first },
    ]
  // What the member does next lies in front.
  const current = exercises.find(({ id }) => !isDone(id)) ?? first
  const other = exercises.find(({ id }) => id !== current.id) ?? second
  return [
    { ...two.back, exercise: other },
    { ...two.front, exercise: current },
  ]
}
