/** "[label](url)". It is global, for `replace` and `matchAll`: `exec` and `test` would remember their place. */
export const MARKDOWN_LINK_PATTERN = /\[([^[\]]+)\]\(((?:[^\s()]|\([^\s()]*\))+)\)/g

/** A bare link of any scheme, without the punctuation that ends its sentence. */
export const PLAIN_LINK_PATTERN = /\b([a-z][a-z\d+-]{0,30}:\/\/[^\s<>]*[^\s<>.,;:!?)\]'"»])/i
