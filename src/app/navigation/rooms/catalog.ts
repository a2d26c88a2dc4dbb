// The main screens with products. They share most of their code, so they are not loaded on demand one by one.
export { default as classes } from "@/catalog/classes/page";
export { default as home } from "@/catalog/home/page";
export { default as practise } from "@/catalog/practise/page";
export { default as store } from "@/catalog/store/page";
export { default as tests } from "@/catalog/tests/page";
