// Android itself lets the keys of a keyboard press buttons.
export {};
