// public/index.html declares the same family names, and the browser fetches the font by itself.
export const loadFonts: typeof import('./fonts').loadFonts = async () => {}
