// Colours within a text.

export const white = (text: string): string => `<color=#ffffff>${text}</color>`;
/**
 * Nothing is escaped: a tag inside the text ends up within this one.
 */
export const green = (text: string): string => `<color=#00ff00>${text}</color>`;
export const red = (text: string): string => `<color=#ff0000>${text}</color>`;
