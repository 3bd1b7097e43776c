import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { useFrNavigation } from '../../../../typed'
import { EyewearCatalog } from './EyewearCatalog'
import { useGlassesCatalogue } from './useGlassesCatalogue'

/** The store for adults' glasses. */
export default function EyewearStoreNav() {
  const navigation = useFrNavigation()
  const { adultFrames, adultGroups, campaignsByFrameId } = useGlassesCatalogue()
  const open = ({ id }: EyewearFrame) => navigation.navigate('EyewearProductModal', { frameId: id })
  return (
    <EyewearCatalog
      frames={adultFrames}
      groups={adultGroups}
      campaignsByFrameId={campaignsByFrameId}
      onFramePress={open}
    />
  )
}
