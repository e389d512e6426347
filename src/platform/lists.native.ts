// Does nothing, because lists on phones also render more rows while the app is busy.
export {};
