import { Box, Button, HStack } from '@/design-system'
import { useFrames } from '../../../../shopping/glasses/useFrames'
import { useT } from '../../../../typed'
import { useFavoriteIds } from '../frame/useFavoriteIds'
import { countFilters, type EyewearCatalogFilters } from './filterFrames'

interface Props {
  filters: EyewearCatalogFilters
  filtersDisabled?: boolean
  onShowFilters(): void
  onShowFavorites(): void
}

/** The ways to what the member has put aside, and to fewer frames. */
export function EyewearCatalogActions(props: Props) {
  const { filters, filtersDisabled, onShowFilters, onShowFavorites } = props
  const t = useT()
  const { isOffered, ids } = useFavoriteIds()
  const frames = useFrames().query.data
  const nbFilters = countFilters(filters)
  // One that is no longer sold isn't among them.
  const nbFavorites = frames?.filter(({ id }) => ids?.includes(id)).length
  return (
    <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'flex-end' }}>
      {isOffered && (
        <Box sx={{ flex: 1 }}>
          <Button size="sm" variant="flat" icon="Heart" onPress={onShowFavorites}>
            {nbFavorites
              ? t('eyewear:favorites.cta.saved', { number: nbFavorites })
              : t('eyewear:favorites.cta.empty')}
          </Button>
        </Box>
      )}
      <Button
        size="sm"
        icon="Levers"
        variant={nbFilters ? 'primary' : 'flat'}
        aria-label={
          nbFilters ? t('eyewear:filtering.filtered', { count: nbFilters }) : t('eyewear:filtering.title')
        }
        disabled={filtersDisabled}
        onPress={onShowFilters}
      >
        {nbFilters ? `(${nbFilters})` : undefined}
      </Button>
    </HStack>
  )
}
