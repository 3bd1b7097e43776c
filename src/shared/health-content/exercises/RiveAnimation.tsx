/*
 * Wraps `DrawnAnimation` so that its owner can give commands through a ref at any time. Commands
 * go through `perform`, which queues them until the first `onPlay` and afterwards hands them
 * straight to the player. Events come the other way: haptic ones become touches on the device, and
 * the others go to `onEvent`. An error is logged and passed on as the end of the introduction.
 */
import { useImperativeHandle, useRef, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Logger } from '@/foundation/logger'
import { haptics, type Haptic } from '@/platform/haptics'
import { DrawnAnimation, type AnimationEvent, type AnimationPlayer } from './DrawnAnimation'

/** Where an animation comes from: its `url`, or the `resourceName` of a file that ships with the app. */
export interface RiveAnimationSource {
  /** Receives the triggers and inputs. */
  stateMachineName: string
  artboardName?: string
  fit?: 'cover' | 'contain' | 'fill' | 'fitWidth' | 'fitHeight' | 'none' | 'scaleDown'
  alignment?: `${'top' | 'bottom'}${'Left' | 'Center' | 'Right'}` | 'centerLeft' | 'center' | 'centerRight'
  /** The triggers and inputs that the file knows. Without the list, all are handed on. */
  supportedInputs?: readonly string[]
  url?: string
  resourceName?: string
}

export interface RiveAnimationHandle {
  play(): void
  pause(): void
  fireState(name: string): void
  setInputValue(name: string, value: number | boolean): void
  setTextRunValue(run: string, text: string): void
}

interface Props {
  ref?: Ref<RiveAnimationHandle>
  style?: StyleProp<ViewStyle>
  source: RiveAnimationSource
  onReady?(): void
  onEvent?(event: AnimationEvent): void
}

const hapticsByName: Record<string, Haptic | undefined> = {
  selection: 'selection',
  impactLight: 'light',
  impactMedium: 'medium',
  impactHeavy: 'heavy',
  notificationSuccess: 'success',
  notificationWarning: 'warning',
  notificationError: 'error',
}

/**
 * A missing or unknown type gives a light touch. The turns are all scheduled at once: delay 50,
 * interval 250 and 3 repetitions fire after 50, 300 and 550 ms.
 */
function playHaptics(properties: AnimationEvent['properties']) {
  const haptic = hapticsByName[String(properties?.feedback_type ?? 'impactLight')] ?? 'light'
  const delay = Number(properties?.delay ?? 0)
  const repetitions = Number(properties?.repetitions ?? 1)
  const interval = Number(properties?.interval ?? 100)
  for (let turn = 0; turn < repetitions; turn++)
    setTimeout(() => haptics.play(haptic), delay + turn * interval)
}

/** Plays an animation by its state machine. What it is told before it plays waits, and then comes in order. */
export function RiveAnimation({ ref, style, source, onReady, onEvent }: Props) {
  const player = useRef<AnimationPlayer>(null)
  // An array means that the animation hasn't played yet, and null that commands go directly. It
  // never turns back into an array.
  const waiting = useRef<((player: AnimationPlayer) => void)[] | null>([])

  function perform(command: (player: AnimationPlayer) => void) {
    if (waiting.current) waiting.current.push(command)
    else if (player.current) command(player.current)
  }
  // Drops a name that the list lacks, without an error. Text runs don't pass through here, as the
  // list covers only triggers and inputs.
  function performIfKnown(name: string, command: (player: AnimationPlayer) => void) {
    if (source.supportedInputs?.includes(name) ?? true) perform(command)
  }

  // Without a dependency list the handle is made anew on each render, so its methods use the
  // current `source`.
  useImperativeHandle(ref, () => ({
    play: () => perform((it) => it.play()),
    pause: () => perform((it) => it.pause()),
    fireState: (name) => performIfKnown(name, (it) => it.fireState(source.stateMachineName, name)),
    setInputValue: (name, value) =>
      performIfKnown(name, (it) => it.setInputValue(source.stateMachineName, name, value)),
    setTextRunValue: (run, text) => perform((it) => it.setTextRunValue(run, text)),
  }))

  function start() {
    const commands = waiting.current
    // If the player isn't attached yet, the queue stays whole for a later `onPlay`. Once it has
    // been emptied, a repeated `onPlay` ends here, so `onReady` comes only once.
    if (!commands || !player.current) return
    // Cleared before the commands run, and `onReady` follows them, so what the owner sends from
    // there goes directly and after the early ones.
    waiting.current = null
    for (const command of commands) command(player.current)
    onReady?.()
  }

  function pass(event: AnimationEvent) {
    // Matches by prefix, so `haptic_feedback_tap` counts too.
    if (event.name.startsWith('haptic_feedback')) playHaptics(event.properties)
    else onEvent?.(event)
  }

  function fail(error: unknown) {
    Logger.error('Rive error', { error })
    // Whoever waits for the introduction would wait for ever.
    onEvent?.({ name: 'intro_done' })
  }

  return (
    <DrawnAnimation {...source} ref={player} style={style} onPlay={start} onEvent={pass} onError={fail} />
  )
}
