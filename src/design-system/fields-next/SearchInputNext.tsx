import { useImperativeHandle, useRef } from 'react'
import type { TextFieldHandle } from '../fields/TextField'
import { Icon } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { useT } from '../texts/useT'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextInputNext, type TextInputNextProps } from './TextInputNext'

export interface SearchInputNextProps extends Omit<TextInputNextProps, 'prefix' | 'suffix'> {
  onReset?: () => void
  progress?: boolean
}

export function SearchInputNext({ onReset, progress, title, ref, ...rest }: SearchInputNextProps) {
  const t = useT()
  const isCondensed = useIsCondensed()
  const field = useRef<TextFieldHandle>(null)
  useImperativeHandle(ref, () => field.current!, [])
  const edge = isCondensed ? 20 : 24
  const place = { width: edge, height: edge, marginRight: 16 }
  return (
    <TextInputNext
      enterKeyHint="search"
      {...rest}
      ref={field}
      title={title ?? rest.placeholder}
      prefix={
        progress ? (
          <Loader size={isCondensed ? 'xs' : 'sm'} color="dark" sx={place} />
        ) : (
          <Icon visual="MagnifyingGlass" size={edge} color="$grey500" sx={place} />
        )
      }
      suffix={
        rest.value && onReset ? (
          <Icon
            visual="RoundedCross"
            size={edge}
            color="grey500"
            aria-label={t('ondrel:SearchInputNext.reset')}
            disabled={rest.disabled}
            onPress={() => {
              field.current?.focus()
              onReset()
            }}
          />
        ) : null
      }
      suffixPointerEvents="auto"
    />
  )
}
