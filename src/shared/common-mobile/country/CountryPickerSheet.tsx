import { BottomSheet } from '@/design-system'
import { useT } from '../typed'
import { CountryList, type CountryListProps } from './CountryList'

interface CountryPickerSheetProps extends CountryListProps {
  isVisible: boolean
  onClose(): void
  /** False when the member has to choose. */
  showClose?: boolean
}

/** It doesn't close itself after a choice. */
export function CountryPickerSheet({
  isVisible,
  onClose,
  showClose = true,
  ...list
}: CountryPickerSheetProps) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={isVisible}
      navTitle={t('commonMobile:countryPreferences.title')}
      {...(showClose && { closeButton: 'close', onClose })}
    >
      <CountryList {...list} />
    </BottomSheet.Modal>
  )
}
