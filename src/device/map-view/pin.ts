/** A drawing 24 wide and high, whose tip is in the middle of its lower edge. */
export const pin = 'M12 24C7 16 4 13 4 8a8 8 0 0 1 16 0c0 5-3 8-8 16zM12 5a3 3 0 1 0 0 6 3 3 0 0 0 0-6z';

export const pinSize = 48;
