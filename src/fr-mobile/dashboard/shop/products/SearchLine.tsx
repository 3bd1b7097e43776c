import { useState } from 'react'
import { Box, HStack } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useT } from '../../../typed'
import { BerriesCount } from '../berries/BerriesCount'

const PAUSE_MS = 200

interface Props {
  /** After each pause in the typing, and at once when the field is emptied. */
  onSearch(text: string): void
}

/** Searches a store's products, beside the member's berries. */
export const SearchLine = ({ onSearch }: Props) => (
  <HStack gap="$px12" sx={{ alignItems: 'center' }}>
    <Box sx={{ flex: 1 }}>
      <SearchField onSearch={onSearch} />
    </Box>
    <BerriesCount />
  </HStack>
)

/** Keeps the text to itself, so that a key press draws nothing but the field. */
function SearchField({ onSearch }: Props) {
  const t = useT()
  const [text, setText] = useState('')
  useAfterPause(text, PAUSE_MS, onSearch)

  function change(next: string) {
    setText(next)
    if (!next) onSearch('')
  }
  return (
    <SearchInput
      placeholder={t('shop:common.search')}
      defaultFocus={false}
      value={text}
      onChangeText={change}
      onPressCancel={() => change('')}
    />
  )
}
