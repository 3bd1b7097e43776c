import { EmNext, StrongNext } from '@/design-system'
import { tagToComponentMap } from '@/shared/foundation/texts'

Object.assign(tagToComponentMap, { strong: StrongNext, em: EmNext })
