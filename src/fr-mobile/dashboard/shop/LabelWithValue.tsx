interface Props {
  label: string
  value: string
  isBold?: boolean
}

export function LabelWithValue(_: Props) {
  return null
}
