import { useMemo } from 'react'
import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useT, type FrT } from '../../typed'

/** A doctor may be called Krystel or Krystyna. */
const BRANDS = /krys(?!t)|lynx|le collectif des lunetier/i
const KEYWORDS = ['krys', 'lynx', 'optician', 'optical', 'network'] as const

const specialityOf = (t: FrT): ExecutantSpeciality => ({
  id: 'f52b7b4e-145a-4ac7-b62f-14d30ac38b48',
  emoji: '👓',
  label: t('eyewear:opticalNetwork.speciality.label'),
  shortLabel: '',
  keywords: KEYWORDS.map((word) => t(`eyewear:opticalNetwork.speciality.keywords.${word}`)),
  suggestedSearchTagPosition: 0,
  reviewEnabled: false,
  searchOpticalNetwork: true,
})

/** The partner opticians, known by the brand in their name. Without the flag there are none. */
export function useOpticalNetwork() {
  const t = useT()
  const isOn = useFeatureFlags().isEnabled('eyewear_krys_optical_network')
  return useMemo(
    () => ({
      isOpticalNetworkEnabled: isOn,
      opticalNetworkSpeciality: isOn ? specialityOf(t) : undefined,
      isPartOfOpticalNetwork: (name?: string | null) => isOn && BRANDS.test(name ?? ''),
    }),
    [isOn, t],
  )
}
