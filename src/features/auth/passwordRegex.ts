/** Three characters or more, none of them white space. */
export const passwordRegex = /^\S{3,}$/;
