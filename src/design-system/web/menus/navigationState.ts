interface Entry {
  key: string
  disabled?: boolean
  isSelected?: (selected: string | undefined) => boolean
}

const isChosen = ({ key, isSelected }: Entry, selected?: string) =>
  isSelected ? isSelected(selected) : key === selected

/** How a row of the menu stands. One that only opens others is off when none of them can be pressed. */
export function stateOf<Sub extends Entry>(entry: Entry & { subItems?: readonly Sub[] }, selected?: string) {
  const { subItems } = entry
  const isCurrent = isChosen(entry, selected)
  return {
    isCurrent,
    isSelected: isCurrent || (!entry.isSelected && Boolean(subItems?.some((sub) => isChosen(sub, selected)))),
    isDisabled: Boolean(entry.disabled || subItems?.every((sub) => sub.disabled)),
    firstEnabled: subItems?.find((sub) => !sub.disabled),
  }
}
