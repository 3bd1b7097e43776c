import { EmNext, StrongNext } from '@/design-system'
import { tagToComponentMap } from '@/foundation/texts'

Object.assign(tagToComponentMap, { strong: StrongNext, em: EmNext })
