interface Props {
  type: 'serviceButton' | 'link' | 'button' | 'floatingButton'
  title: string
  subtitle?: string
  variant?: 'primary' | 'secondary'
}

/** Nothing for a member whom no dietitian can answer. */
export function TalkToDietitianCTA(_: Props) {
  return null
}
