import { SearchInputNext, type SearchInputNextProps } from '../../fields-next/SearchInputNext'
import { OndrelProvider } from '../../theme/OndrelProvider'
import { asFieldEvents, type PageEvents } from './pageEvents'

const innerHeights = { lg: 54, md: 46, sm: undefined }
const condensed = { density: 'condensed' } as const

export interface SearchInputProps
  extends Omit<SearchInputNextProps, keyof PageEvents | 'onReset'>, PageEvents {
  /** Empties the search. The cross that calls it shows once there is a `value`. */
  reset?: () => void
  /** "sm" is as high as a field of a condensed page. */
  size?: keyof typeof innerHeights
}

export function SearchInput({ reset, size = 'lg', onChange, onKeyDown, ...rest }: SearchInputProps) {
  return (
    <OndrelProvider themeOverride={size === 'sm' ? condensed : undefined}>
      <SearchInputNext
        {...rest}
        {...asFieldEvents({ onChange, onKeyDown })}
        onReset={reset}
        sx={{ minHeight: innerHeights[size] }}
      />
    </OndrelProvider>
  )
}
