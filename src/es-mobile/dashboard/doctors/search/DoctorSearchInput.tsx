import { useState } from 'react'
import { SearchInput, type SearchInputProps } from '@/shared/common-mobile/search/SearchInput'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useT } from '../../../typed'

interface Props extends Pick<SearchInputProps, 'autoFocus' | 'style'> {
  /** After a pause in the typing. The empty text comes at once, when too little is left to search for. */
  onSearch(text: string): void
}

const searchable = (text: string) => (text.trim().length < 2 ? '' : text.trim())

/** It keeps what is typed to itself, so that a key draws no results again. */
export function DoctorSearchInput({ onSearch, ...field }: Props) {
  const t = useT()
  const [text, setText] = useState('')
  useAfterPause(searchable(text), 500, onSearch)

  function type(next: string) {
    setText(next)
    if (!searchable(next)) onSearch('')
  }

  return (
    <SearchInput
      {...field}
      placeholder={t('app:doctorSearchPlaceholder')}
      value={text}
      onChangeText={type}
      onPressCancel={() => type('')}
    />
  )
}
