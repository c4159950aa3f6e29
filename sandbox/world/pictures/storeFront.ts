/** A drawing of a small store. It takes the place of the photo that an owner would send. */
export const storeFront = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240">
<path fill="#FFEBDF" d="M0 0h320v240H0z"/><path fill="#E8E1D9" d="M0 204h320v36H0z"/>
<path fill="#F5F1EC" d="M52 84h216v120H52z"/><path fill="#4A3B35" d="M72 104h112v60H72z"/>
<path fill="#D84009" d="M44 56h232l14 38H30z"/><path fill="#fff" d="M82 56h38l-4 38H72zm78 0h38l6 38h-44zm78 0h38l14 38h-44z"/>
<path fill="#038674" d="M84 122h18v34H84zm26 8h14v26h-14z"/><path fill="#FCAF26" d="M132 116h20v40h-20zm28 14h14v26h-14z"/>
<path fill="#8A5A3C" d="M68 164h120v10H68zm136-58h44v98h-44z"/><circle cx="240" cy="156" r="3" fill="#FFEBDF"/></svg>`;
