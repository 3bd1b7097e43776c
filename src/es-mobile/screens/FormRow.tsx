import { Action } from '@/design-system'

interface Props {
  title: string
  /** A `visual` for `Emoji`. */
  emoji: string
  /** What the member has given. A row that has it is ticked. */
  answer?: string | false | null
  /** Stands where the answer will. */
  hint?: string
  disabled?: boolean
  onPress(): void
}

/** A row of a form that is answered on another screen. */
export function FormRow({ title, emoji, answer, hint, disabled, onPress }: Props) {
  const look = answer ? 'action' : 'default'
  return (
    <Action
      title={title}
      subtitle={answer || hint}
      variant={disabled ? 'disabled' : look}
      decorProps={{ type: 'emoji', visual: emoji }}
      optionProps={answer ? { type: 'icon', visual: 'Check', size: 'size16', variant: 'action' } : undefined}
      onPress={onPress}
    />
  )
}
