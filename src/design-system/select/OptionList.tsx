import { useEffect, useRef, useState } from 'react'
import { Platform, type Role, type View } from 'react-native'
import { createFilter } from '@/foundation/createFilter'
import { Box } from '../box/Box'
import { SearchInputNext } from '../fields-next/SearchInputNext'
import { focusByArrowKey } from '../press/focusByArrowKey'
import { useT } from '../texts/useT'
import { TextNext } from '../typography/TextNext'
import { OptionRow } from './OptionRow'
import type { Option } from './selectOptions'

export interface OptionListProps<Value extends string> {
  id: string
  name?: string
  options: Option<Value>[]
  chosen: readonly Value[]
  multiple?: boolean
  searchable?: boolean
  /** Whether an option stays in the list. By default, the typed words must begin words of its label. */
  filter?: (option: Option<Value>, search: string) => boolean
  onPick: (value: Value) => void
}

const isBrowser = Platform.OS === 'web'

/** What the sheet of a select holds. The search text lasts as long as the sheet. */
export function OptionList<Value extends string>(props: OptionListProps<Value>) {
  const { id, name, options, chosen, multiple, searchable, filter, onPick } = props
  const t = useT()
  const [search, setSearch] = useState('')
  const narrow = () =>
    filter
      ? options.filter((option) => filter(option, search))
      : createFilter({ options, getFuzzySearchableText: ({ label }) => [label] })(search)
  const shown = search ? narrow() : options
  const enabled = shown.filter(({ disabled }) => !disabled)
  const tabStop = enabled.find(({ value }) => chosen.includes(value)) ?? enabled[0]

  // The keyboard starts on the chosen option, once the sheet has noted where the focus came from.
  const start = useRef<View>(null)
  useEffect(() => {
    if (!isBrowser || searchable) return
    const timer = setTimeout(() => start.current?.focus(), 350)
    return () => clearTimeout(timer)
  }, [searchable])

  function pick(value: Value) {
    if (multiple) setSearch('')
    onPick(value)
  }

  return (
    <>
      {searchable && (
        <SearchInputNext
          placeholder={t('ondrel:SelectNext.search')}
          value={search}
          autoCorrect={false}
          blurOnSubmit={false}
          onChange={setSearch}
          onReset={() => setSearch('')}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'ArrowDown' && start.current?.focus()}
          onSubmitEditing={() => {
            if (!search || !enabled[0]) return
            pick(enabled[0].value)
          }}
        />
      )}
      {shown.length ? (
        <Box
          id={id}
          role={isBrowser ? ('listbox' as Role) : 'list'}
          aria-label={name}
          aria-multiselectable={multiple}
          onKeyDown={(event) => focusByArrowKey(event, 'option')}
        >
          {shown.map((option) => (
            <OptionRow
              key={option.value}
              ref={option === tabStop ? start : undefined}
              tabIndex={isBrowser && option !== tabStop ? -1 : undefined}
              selected={chosen.includes(option.value)}
              disabled={option.disabled}
              onPress={() => pick(option.value)}
            >
              {option.label}
            </OptionRow>
          ))}
        </Box>
      ) : (
        <TextNext id={id} role="status" color="$grey700" align="center" sx={{ padding: '$px16' }}>
          {t('ondrel:SelectNext.noOptions')}
        </TextNext>
      )}
    </>
  )
}
